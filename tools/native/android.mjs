import { copyFileSync, mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { forShop } from './build-note.mjs'
import { add, edit, set } from './edit.mjs'
import { chineseName, linkScheme, version, versionCode } from './identity.mjs'
import { drawIcon, drawLogo } from './pictures.mjs'

const app = 'android/app/src/main'
const resources = `${app}/res`

const write = (folder, file, text) => {
  mkdirSync(`${resources}/${folder}`, { recursive: true })
  writeFileSync(`${resources}/${folder}/${file}`, `<?xml version="1.0" encoding="utf-8"?>\n${text}`)
}

const installing = 'REQUEST_INSTALL_PACKAGES'
/** Google's shop takes no app that installs packages. */
const permissions = ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', ...(forShop ? [] : [installing])]

const completeManifest = () =>
  edit(
    `${app}/AndroidManifest.xml`,
    set(
      /(android:allowBackup=)"\w+"(?!\s+android:data)/,
      `"true"
        android:dataExtractionRules="@xml/moving"
        android:fullBackupContent="@xml/backup"`,
    ),
    // Else Android 8 to 10 don't tell how high the keyboard is.
    set(
      /(android:name="\.MainActivity")(?!\s+android:windowSoft)/,
      `
            android:windowSoftInputMode="adjustResize"`,
    ),
    add(
      '</activity>',
      `    <intent-filter>
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                <data android:scheme="${linkScheme}" />
            </intent-filter>
        `,
    ),
    ...Object.entries({ icon: '@drawable/message', color: '@color/message' }).map(([part, value]) =>
      add(
        '</application>',
        `    <meta-data android:name="com.google.firebase.messaging.default_notification_${part}" android:resource="${value}" />
    `,
      ),
    ),
    set(new RegExp(`(\\n) *<uses-permission [^>]*${installing}.*\\n`), ''),
    ...permissions.map(name =>
      add('</manifest>', `    <uses-permission android:name="android.permission.${name}" />\n`),
    ),
    // The camera's own app takes pictures and videos, which needs no permission, but has to be found.
    ...['IMAGE', 'VIDEO'].map(kind =>
      add(
        '</manifest>',
        `    <queries><intent><action android:name="android.media.action.${kind}_CAPTURE" /></intent></queries>\n`,
      ),
    ),
  )

/**
 * Nothing goes along to a backup or to another phone: the preferences hold the member's record, and the rules know files,
 * not keys. Without any rule, Android would take everything.
 */
const writeBackupRules = () => {
  const inside = ['root', 'file', 'database', 'sharedpref']
  const domains = [...inside, ...inside.map(domain => `device_${domain}`), 'external']
  const nothing = domains.map(domain => `<exclude domain="${domain}" path="." />`).join('')
  write('xml', 'backup.xml', `<full-backup-content>${nothing}</full-backup-content>\n`)
  write(
    'xml',
    'moving.xml',
    `<data-extraction-rules>
    <cloud-backup>${nothing}</cloud-backup>
    <device-transfer>${nothing}</device-transfer>
</data-extraction-rules>
`,
  )
}

const nameInChinese = () =>
  write(
    'values-zh',
    'strings.xml',
    `<resources>
    <string name="app_name">${chineseName}</string>
    <string name="title_activity_main">${chineseName}</string>
</resources>
`,
  )

/** How many dots a point has, by the names of Android's folders. */
const densities = { mdpi: 1, hdpi: 1.5, xhdpi: 2, xxhdpi: 3, xxxhdpi: 4 }

const drawIcons = () =>
  Object.entries(densities).flatMap(([density, scale]) => {
    const at = name => `${resources}/mipmap-${density}/${name}.png`
    return [
      drawIcon(48 * scale, { mark: 0.8, corner: 0.2 }).toFile(at('ic_launcher')),
      drawIcon(48 * scale, { mark: 0.7, corner: 0.5 }).toFile(at('ic_launcher_round')),
      // Later phones cut the icon's shape themselves, and may take all but the middle.
      drawIcon(108 * scale, { mark: 0.55 }).toFile(at('ic_launcher_foreground')),
    ]
  })

const drawIn = (name, draw) =>
  Object.entries(densities).map(([density, scale]) => {
    const folder = `${resources}/drawable-${density}`
    mkdirSync(folder, { recursive: true })
    return draw(scale).toFile(`${folder}/${name}.png`)
  })

/** Beside a message, the phone wants the mark alone, and gives it its colour. */
const drawMessageMark = () => {
  write('values', 'message.xml', '<resources><color name="message">#0097ff</color></resources>\n')
  return drawIn('message', scale => drawIcon(24 * scale, { mark: 0.95, colour: '#fff' }))
}

/** In place of a picture for each size of screen: the logo in the middle of a white one. */
const drawLaunchScreen = () => {
  for (const folder of readdirSync(resources)) rmSync(`${resources}/${folder}/splash.png`, { force: true })
  write(
    'drawable',
    'splash.xml',
    `<layer-list xmlns:android="http://schemas.android.com/apk/res/android">
    <item android:drawable="@android:color/white" />
    <item><bitmap android:gravity="center" android:src="@drawable/logo" /></item>
</layer-list>
`,
  )
  return drawIn('logo', drawLogo)
}

/** The app has one light look, also on a phone with a dark one. */
const keepLight = () =>
  edit(
    `${resources}/values/styles.xml`,
    set(/(Theme\.AppCompat\.)DayNight/g, 'Light'),
    // Older web views end beside the phone's bars: this is what stands under those then.
    add(
      '<item name="android:background">@null</item>',
      '<item name="android:windowBackground">@android:color/white</item>\n        ',
    ),
    add(
      '    </style>\n</resources>',
      '        <item name="windowSplashScreenBackground">@android:color/white</item>\n',
    ),
  )

const addOwnPlugins = () => {
  const folder = `${app}/java/com/vantoro/app`
  for (const file of readdirSync('native/android')) copyFileSync(`native/android/${file}`, `${folder}/${file}`)
}

export const completeAndroid = async () => {
  completeManifest()
  writeBackupRules()
  nameInChinese()
  keepLight()
  addOwnPlugins()
  // The installer reads the next version from where the app keeps its files.
  edit(`${resources}/xml/file_paths.xml`, add('</paths>', '    <files-path name="saved" path="saved/" />\n'))
  // Less than the web view for outside pages can do with.
  edit('android/variables.gradle', set(/(minSdkVersion = )\d+/, 26))
  edit('android/app/build.gradle', set(/(versionCode )\d+/, versionCode), set(/(versionName )"[^"]*"/, `"${version}"`))
  await Promise.all([...drawIcons(), ...drawLaunchScreen(), ...drawMessageMark()])
}
