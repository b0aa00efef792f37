import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { privacyManifest } from './apple-privacy.mjs'
import { add, edit, remove, set } from './edit.mjs'
import { buildNumber, chineseName, linkScheme, version } from './identity.mjs'
import { englishReasons, translatedReasons } from './permission-texts.mjs'
import { drawIcon, drawLogo, launchWidth } from './pictures.mjs'
import { entriesOf, writePlist } from './plist.mjs'
import { settings } from './settings.mjs'

const app = 'ios/App/App'

/** Without an answer, App Store Connect asks about encryption for each upload. */
const encryption = 'ITSAppUsesNonExemptEncryption'
const exempt = settings.VITE_EXEMPT_ENCRYPTION

const completeSettings = () =>
  edit(
    `${app}/Info.plist`,
    ...[encryption, ...Object.keys(englishReasons)].map(key =>
      remove(new RegExp(`\\n\\t<key>${key}</key><(string>[^<]*</string|\\w+/)>`)),
    ),
    ...entriesOf({
      CFBundleURLTypes: [{ CFBundleURLSchemes: [linkScheme] }],
      // The app has no dark theme.
      UIUserInterfaceStyle: 'Light',
      ...englishReasons,
      ...(exempt && { [encryption]: exempt === 'off' }),
    }).map(entry => add('\n</dict>\n</plist>', entry)),
  )

/** Passes the push token from the app delegate on to the plugin. */
const forwardPushToken = () => {
  const answers = [
    ['didRegisterForRemoteNotificationsWithDeviceToken token: Data', 'DidRegister', 'token'],
    ['didFailToRegisterForRemoteNotificationsWithError fault: Error', 'DidFailToRegister', 'fault'],
  ].map(
    ([told, name, given]) => `
    func application(_ application: UIApplication, ${told}) {
        NotificationCenter.default.post(name: .capacitor${name}ForRemoteNotifications, object: ${given})
    }
`,
  )
  edit(`${app}/AppDelegate.swift`, ...answers.map(answer => add('\n}', answer)))
}

/** Adds a file or folder to the app's resources: Xcode lists each in four places. */
const addResource = (name, position, type = 'folder') => {
  const [file, copy] = ['A', 'B'].map(kind => kind + String(position).padStart(23, '0'))
  return [
    add('/* End PBXBuildFile', `\t\t${copy} = {isa = PBXBuildFile; fileRef = ${file}; };\n`),
    add(
      '/* End PBXFileReference',
      `\t\t${file} = {isa = PBXFileReference; lastKnownFileType = ${type}; path = "${name}"; sourceTree = "<group>"; };\n`,
    ),
    add('\t\t\t\t50B271D01FEDC1A000F3C39B /* public */,', `\t\t\t\t${file},\n`),
    add('\t\t\t\t50B271D11FEDC1A000F3C39B /* public in Resources */,', `\t\t\t\t${copy},\n`),
  ]
}

/** Existing projects have the privacy manifest here. */
const privacyPosition = 2

/** The reasons for the app's permissions in its other languages, and its name in Chinese. */
const addLanguages = () =>
  translatedReasons.map(([language, reasons], index) => {
    const folder = `${language}.lproj`
    mkdirSync(`${app}/${folder}`, { recursive: true })
    const name = language.startsWith('zh') && { CFBundleDisplayName: chineseName }
    writePlist(`${app}/${folder}/InfoPlist.strings`, { ...name, ...reasons })
    return addResource(folder, index < privacyPosition ? index : index + 1)
  })

const declarePrivacy = () => {
  const file = 'PrivacyInfo.xcprivacy'
  writePlist(`${app}/${file}`, privacyManifest)
  return addResource(file, privacyPosition, 'text.xml')
}

const completeProject = () =>
  edit(
    'ios/App/App.xcodeproj/project.pbxproj',
    set(/(IPHONEOS_DEPLOYMENT_TARGET = )[\d.]+/g, '16.0'),
    set(/(CURRENT_PROJECT_VERSION = )[^;]+/g, buildNumber),
    set(/(MARKETING_VERSION = )[^;]+/g, version),
    ...addLanguages().flat(),
    ...declarePrivacy(),
  )

/** The images of an asset catalogue's set, with their scales. */
const picturesOf = set => {
  const folder = `${app}/Assets.xcassets/${set}`
  const { images } = JSON.parse(readFileSync(`${folder}/Contents.json`, 'utf8'))
  return images.map(({ filename, scale }) => ({ file: `${folder}/${filename}`, scale: parseInt(scale) }))
}

const drawPictures = () => [
  // The App Store rejects icons with transparency.
  ...picturesOf('AppIcon.appiconset').map(({ file }) =>
    drawIcon(1024, { mark: 0.72, corner: 0 }).removeAlpha().toFile(file),
  ),
  ...picturesOf('Splash.imageset').map(({ file, scale }) => drawLogo(scale).toFile(file)),
]

/** Centres the logo instead of scaling it to fill the screen. */
const centreLogo = () =>
  edit(
    `${app}/Base.lproj/LaunchScreen.storyboard`,
    set(/(contentMode=)"\w+"/, '"center"'),
    set(/(<image name="Splash" )width="\d+" height="\d+"/, `width="${launchWidth}" height="42"`),
  )

/** The page that asks to update the web view is for Android only: iOS would show it whenever loading is interrupted. */
const leaveOutErrorPage = () => {
  const file = `${app}/capacitor.config.json`
  const config = JSON.parse(readFileSync(file, 'utf8'))
  delete config.server.errorPath
  writeFileSync(file, JSON.stringify(config))
}

export const completeIos = async () => {
  leaveOutErrorPage()
  completeSettings()
  forwardPushToken()
  completeProject()
  centreLogo()
  await Promise.all(drawPictures())
}
