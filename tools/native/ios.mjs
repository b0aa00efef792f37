import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { add, edit, set } from './edit.mjs'
import { chineseName, linkScheme, version, versionCode } from './identity.mjs'
import { drawIcon, drawLogo, launchWidth } from './pictures.mjs'

const app = 'ios/App/App'

const plistEntries = entries =>
  Object.entries(entries).map(([key, text]) => `\t<key>${key}</key>\n\t<string>${text}</string>\n`)

const reasons = {
  NSCameraUsageDescription: 'App needs access to your camera to take photos',
  NSMicrophoneUsageDescription: 'Videos that you take here are recorded with their sound',
  NSLocationWhenInUseUsageDescription: 'Your location shows you what is near',
  // Never asked for, but Apple's shop finds it in the plugin.
  NSLocationAlwaysAndWhenInUseUsageDescription: 'Your location shows you what is near',
  // The system's own menu over a picture offers to keep it.
  NSPhotoLibraryAddUsageDescription: 'Pictures that you save here go to your photos',
}

/** An iPhone takes the app's name and the reasons from here where it speaks Chinese. */
const inChinese = {
  'zh-Hans': {
    CFBundleDisplayName: chineseName,
    NSCameraUsageDescription: '需要访问您的相机以拍照',
    NSMicrophoneUsageDescription: '用于录制视频的声音',
    NSLocationWhenInUseUsageDescription: '用于获取当前位置',
    NSPhotoLibraryAddUsageDescription: '用于将图片保存到相册',
  },
  'zh-Hant': {
    CFBundleDisplayName: chineseName,
    NSCameraUsageDescription: '需要訪問您的相機以拍照',
    NSMicrophoneUsageDescription: '用於錄製影片的聲音',
    NSLocationWhenInUseUsageDescription: '用於獲取當前位置',
    NSPhotoLibraryAddUsageDescription: '用於將圖片儲存到相簿',
  },
}

const completeSettings = () =>
  edit(
    `${app}/Info.plist`,
    ...[
      `	<key>CFBundleURLTypes</key>
	<array><dict><key>CFBundleURLSchemes</key><array><string>${linkScheme}</string></array></dict></array>
`,
      // The app has one light look, also on a phone with a dark one.
      ...plistEntries({ ...reasons, UIUserInterfaceStyle: 'Light' }),
    ].map(entry => add('</dict>\n</plist>', entry)),
  )

/** The system tells the app's delegate alone under which name messages reach the phone. */
const hearOfPush = () => {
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

/** Xcode copies a folder or file into the app when it is listed in these four places, as it lists the app's own web files. */
const addResource = (name, position, type = 'folder') => {
  const [file, copy] = [`A0000000000000000000000${position}`, `B0000000000000000000000${position}`]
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

const speakChinese = () =>
  Object.entries(inChinese).map(([language, texts], position) => {
    const folder = `${language}.lproj`
    mkdirSync(`${app}/${folder}`, { recursive: true })
    writeFileSync(
      `${app}/${folder}/InfoPlist.strings`,
      `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0">
<dict>
${plistEntries(texts).join('')}</dict>
</plist>
`,
    )
    return addResource(folder, position)
  })

/** What plugins use of the system that Apple wants reasons for: the preferences, and the times of the app's own files. */
const declared = { UserDefaults: 'CA92.1', FileTimestamp: 'C617.1' }

const declarePrivacy = () => {
  const file = 'PrivacyInfo.xcprivacy'
  const rows = Object.entries(declared).map(
    ([category, reason]) =>
      `<dict><key>NSPrivacyAccessedAPIType</key><string>NSPrivacyAccessedAPICategory${category}</string><key>NSPrivacyAccessedAPITypeReasons</key><array><string>${reason}</string></array></dict>`,
  )
  writeFileSync(
    `${app}/${file}`,
    `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0">
<dict>
<key>NSPrivacyTracking</key><false/>
<key>NSPrivacyAccessedAPITypes</key><array>${rows.join('')}</array>
</dict>
</plist>
`,
  )
  return addResource(file, 2, 'text.xml')
}

const completeProject = () =>
  edit(
    'ios/App/App.xcodeproj/project.pbxproj',
    set(/(CURRENT_PROJECT_VERSION = )\d+/g, versionCode),
    set(/(MARKETING_VERSION = )[\d.]+/g, version),
    ...speakChinese().flat(),
    ...declarePrivacy(),
  )

/** The pictures of a set, which its own list names for each number of dots in a point. */
const picturesOf = set => {
  const folder = `${app}/Assets.xcassets/${set}`
  const { images } = JSON.parse(readFileSync(`${folder}/Contents.json`, 'utf8'))
  return images.map(({ filename, scale }) => ({ file: `${folder}/${filename}`, scale: parseInt(scale) }))
}

const drawPictures = () => [
  // Apple's shop takes no icon that could be seen through.
  ...picturesOf('AppIcon.appiconset').map(({ file }) =>
    drawIcon(1024, { mark: 0.72, corner: 0 }).removeAlpha().toFile(file),
  ),
  ...picturesOf('Splash.imageset').map(({ file, scale }) => drawLogo(scale).toFile(file)),
]

/** The launch picture is the logo alone, and stands in the middle as it is. */
const centreLogo = () =>
  edit(
    `${app}/Base.lproj/LaunchScreen.storyboard`,
    set(/(contentMode=)"scaleAspectFill"/, '"center"'),
    set(/(<image name="Splash" )width="\d+" height="\d+"/, `width="${launchWidth}" height="42"`),
  )

export const completeIos = async () => {
  completeSettings()
  hearOfPush()
  completeProject()
  centreLogo()
  await Promise.all(drawPictures())
}
