import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'

/** Runs after each `cap sync` and puts into the native projects what Capacitor's settings have no place for. */

const { version } = JSON.parse(readFileSync('package.json', 'utf8'))
/** Android takes a package for a later one by this number alone. It was 6420 for 6.4.2. */
const placeOf = version => version.split('.').reduce((place, part) => place * 1000 + Number(part), 0)
const versionCode = placeOf(version) - placeOf('6.4.2') + 6420
const linkScheme = 'vantoro'

const edit = (file, ...changes) => {
  if (existsSync(file))
    writeFileSync(
      file,
      changes.reduce((text, change) => change(text), readFileSync(file, 'utf8')),
    )
}
const set = (pattern, value) => text => text.replace(pattern, `$1${value}`)
/** Adds the part before the last place that is marked so, unless it is there already. */
const add = (mark, part) => text => {
  const at = text.lastIndexOf(mark)
  return text.includes(part) ? text : text.slice(0, at) + part + text.slice(at)
}

const permissions = ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'REQUEST_INSTALL_PACKAGES']

edit(
  'android/app/src/main/AndroidManifest.xml',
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
  ...permissions.map(name => add('</manifest>', `    <uses-permission android:name="android.permission.${name}" />\n`)),
  // The camera's own app takes pictures and videos, which needs no permission, but has to be found.
  ...['IMAGE', 'VIDEO'].map(kind =>
    add(
      '</manifest>',
      `    <queries><intent><action android:name="android.media.action.${kind}_CAPTURE" /></intent></queries>\n`,
    ),
  ),
)
// The installer reads the next version from where the app keeps its files.
edit('android/app/src/main/res/xml/file_paths.xml', add('</paths>', '    <files-path name="saved" path="saved/" />\n'))
edit('android/app/build.gradle', set(/(versionCode )\d+/, versionCode), set(/(versionName )"[^"]*"/, `"${version}"`))

if (existsSync('android')) {
  // The native side that the app brings itself.
  const java = 'android/app/src/main/java/com/vantoro/app'
  mkdirSync(java, { recursive: true })
  for (const file of readdirSync('native/android')) copyFileSync(`native/android/${file}`, `${java}/${file}`)
  const chinese = 'android/app/src/main/res/values-zh'
  mkdirSync(chinese, { recursive: true })
  writeFileSync(
    `${chinese}/strings.xml`,
    `<?xml version="1.0" encoding="utf-8"?>
<resources>
    <string name="app_name">岚途</string>
    <string name="title_activity_main">岚途</string>
</resources>
`,
  )
}

const plistEntries = entries =>
  Object.entries(entries).map(([key, text]) => `\t<key>${key}</key>\n\t<string>${text}</string>\n`)

const reasons = {
  NSCameraUsageDescription: 'App needs access to your camera to take photos',
  NSMicrophoneUsageDescription: 'Videos that you take here are recorded with their sound',
  NSLocationWhenInUseUsageDescription: 'Your location shows you what is near',
}

/** An iPhone takes the app's name and the reasons from here where it speaks Chinese. */
const inChinese = {
  'zh-Hans': {
    CFBundleDisplayName: '岚途',
    NSCameraUsageDescription: '需要访问您的相机以拍照',
    NSMicrophoneUsageDescription: '用于录制视频的声音',
    NSLocationWhenInUseUsageDescription: '用于获取当前位置',
  },
  'zh-Hant': {
    CFBundleDisplayName: '岚途',
    NSCameraUsageDescription: '需要訪問您的相機以拍照',
    NSMicrophoneUsageDescription: '用於錄製影片的聲音',
    NSLocationWhenInUseUsageDescription: '用於獲取當前位置',
  },
}

edit(
  'ios/App/App/Info.plist',
  add(
    '</dict>\n</plist>',
    `	<key>CFBundleURLTypes</key>
	<array><dict><key>CFBundleURLSchemes</key><array><string>${linkScheme}</string></array></dict></array>
`,
  ),
  ...plistEntries(reasons).map(entry => add('</dict>\n</plist>', entry)),
)

/** Xcode copies a folder into the app when it is listed in these four places, as it lists the app's own web files. */
const addFolder = (name, position) => {
  const [file, copy] = [`A0000000000000000000000${position}`, `B0000000000000000000000${position}`]
  return [
    add('/* End PBXBuildFile', `\t\t${copy} = {isa = PBXBuildFile; fileRef = ${file}; };\n`),
    add(
      '/* End PBXFileReference',
      `\t\t${file} = {isa = PBXFileReference; lastKnownFileType = folder; path = "${name}"; sourceTree = "<group>"; };\n`,
    ),
    add('\t\t\t\t50B271D01FEDC1A000F3C39B /* public */,', `\t\t\t\t${file},\n`),
    add('\t\t\t\t50B271D11FEDC1A000F3C39B /* public in Resources */,', `\t\t\t\t${copy},\n`),
  ]
}
const folders = Object.keys(inChinese).map(language => `${language}.lproj`)

edit(
  'ios/App/App.xcodeproj/project.pbxproj',
  set(/(CURRENT_PROJECT_VERSION = )\d+/g, versionCode),
  set(/(MARKETING_VERSION = )[\d.]+/g, version),
  ...folders.flatMap(addFolder),
)

if (existsSync('ios')) {
  Object.values(inChinese).forEach((texts, position) => {
    const folder = `ios/App/App/${folders[position]}`
    mkdirSync(folder, { recursive: true })
    writeFileSync(
      `${folder}/InfoPlist.strings`,
      `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0">
<dict>
${plistEntries(texts).join('')}</dict>
</plist>
`,
    )
  })
}
