import { copyFileSync, mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { add, edit, remove, set } from './edit.mjs'
import { buildNumber, chineseName, linkScheme, version } from './identity.mjs'
import { drawIcon, drawLogo } from './pictures.mjs'
import { forShop } from './settings.mjs'

const app = 'android/app/src/main'
const resources = `${app}/res`

const write = (folder, file, text) => {
  mkdirSync(`${resources}/${folder}`, { recursive: true })
  writeFileSync(`${resources}/${folder}/${file}`, `<?xml version="1.0" encoding="utf-8"?>\n${text}`)
}

const permit = name => add('</manifest>', `    <uses-permission android:name="android.permission.${name}" />\n`)

const completeManifest = () =>
  edit(
    `${app}/AndroidManifest.xml`,
    set(
      /(android:allowBackup=)"\w+"(?:\s+android:(?:dataExtractionRules|fullBackupContent)="[^"]*")*/,
      `"true"
        android:dataExtractionRules="@xml/moving"
        android:fullBackupContent="@xml/backup"`,
    ),
    // Android 8 to 10 don't report the keyboard's height otherwise.
    set(
      /(android:name="\.MainActivity")(?:\s+android:windowSoftInputMode="\w+")?/,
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
    remove(/ *<uses-permission [^>]*(REQUEST_INSTALL_PACKAGES|ACCESS_FINE_LOCATION).*\n/g),
    permit('ACCESS_COARSE_LOCATION'),
    // Photos and videos are taken with the camera app. That needs no permission, only package visibility.
    ...['IMAGE', 'VIDEO'].map(kind =>
      add(
        '</manifest>',
        `    <queries><intent><action android:name="android.media.action.${kind}_CAPTURE" /></intent></queries>\n`,
      ),
    ),
    // Google Play rejects apps that install packages.
    ...(forShop ? [] : [permit('REQUEST_INSTALL_PACKAGES')]),
  )

/**
 * Excludes everything from backups and from transfers to another phone: the preferences contain the member's data, and
 * rules apply to whole files. Without rules Android copies everything.
 */
const writeBackupRules = () => {
  const inside = ['root', 'file', 'database', 'sharedpref']
  const domains = [...inside, ...inside.map(domain => `device_${domain}`), 'external']
  const nothing = domains.map(domain => `<exclude domain="${domain}" />`).join('')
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

/** For phones in traditional Chinese, Android ignores the resources of simplified Chinese. */
const nameInChinese = () => {
  for (const folder of ['values-zh', 'values-b+zh+Hant'])
    write(
      folder,
      'strings.xml',
      `<resources>
    <string name="app_name">${chineseName}</string>
    <string name="title_activity_main">${chineseName}</string>
</resources>
`,
    )
}

/** Pixel densities by the names of Android's resource folders. */
const densities = { mdpi: 1, hdpi: 1.5, xhdpi: 2, xxhdpi: 3, xxxhdpi: 4 }

const drawIcons = () =>
  Object.entries(densities).flatMap(([density, scale]) => {
    const at = name => `${resources}/mipmap-${density}/${name}.png`
    return [
      drawIcon(48 * scale, { mark: 0.8, corner: 0.2 }).toFile(at('ic_launcher')),
      drawIcon(48 * scale, { mark: 0.7, corner: 0.5 }).toFile(at('ic_launcher_round')),
      // Adaptive icons are masked by the system: only the centre is sure to be visible.
      drawIcon(108 * scale, { mark: 0.55 }).toFile(at('ic_launcher_foreground')),
    ]
  })

const drawIn = (name, draw) =>
  Object.entries(densities).map(([density, scale]) => {
    const folder = `${resources}/drawable-${density}`
    mkdirSync(folder, { recursive: true })
    return draw(scale).toFile(`${folder}/${name}.png`)
  })

/** The icon of notifications is a white silhouette, which the system tints. */
const drawMessageIcon = () => {
  write('values', 'message.xml', '<resources><color name="message">#0097ff</color></resources>\n')
  return drawIn('message', scale => drawIcon(24 * scale, { mark: 0.95, colour: '#fff' }))
}

/** Replaces the splash images for each screen size by a centred logo on white. */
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

/** The app has no dark theme. */
const keepLight = () =>
  edit(
    `${resources}/values/styles.xml`,
    set(/(name="AppTheme\.NoActionBar" parent="Theme\.AppCompat\.)\w+/, 'Light'),
    // In dark mode, Xiaomi's phones would invert the app's colours.
    add('<item name="android:background">@null</item>', '<item name="android:forceDarkAllowed">false</item>\n        '),
    // The background of the system bars where an older web view doesn't extend under them.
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
  // The plugin for outside pages needs this version.
  edit('android/variables.gradle', set(/(minSdkVersion = )\d+/, 26))
  edit('android/app/build.gradle', set(/(versionCode ).+/, buildNumber), set(/(versionName ).+/, `"${version}"`))
  await Promise.all([...drawIcons(), ...drawLaunchScreen(), ...drawMessageIcon()])
}
