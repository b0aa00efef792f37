import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'

/** Runs after each `cap sync` and puts into the native projects what Capacitor's settings have no place for. */

const { version } = JSON.parse(readFileSync('package.json', 'utf8'))
const versionCode = version.replaceAll('.', '') + '0'
const linkScheme = 'vantoro'

const edit = (file, ...changes) => {
  if (existsSync(file)) writeFileSync(file, changes.reduce((text, change) => change(text), readFileSync(file, 'utf8')))
}
const set = (pattern, value) => text => text.replace(pattern, `$1${value}`)
/** Adds the part before the last place that is marked so, unless it is there already. */
const add = (mark, part) => text => {
  const at = text.lastIndexOf(mark)
  return text.includes(part) ? text : text.slice(0, at) + part + text.slice(at)
}

const permissions = ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'REQUEST_INSTALL_PACKAGES']

edit('android/app/src/main/AndroidManifest.xml',
  add('</activity>', `    <intent-filter>
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                <data android:scheme="${linkScheme}" />
            </intent-filter>
        `),
  ...permissions.map(name => add('</manifest>', `    <uses-permission android:name="android.permission.${name}" />\n`)),
  // The camera's own app takes pictures and videos, which needs no permission, but has to be found.
  ...['IMAGE', 'VIDEO'].map(kind => add('</manifest>', `    <queries><intent><action android:name="android.media.action.${kind}_CAPTURE" /></intent></queries>\n`)),
)
edit('android/app/build.gradle', set(/(versionCode )\d+/, versionCode), set(/(versionName )"[^"]*"/, `"${version}"`))

if (existsSync('android')) {
  const chinese = 'android/app/src/main/res/values-zh'
  mkdirSync(chinese, { recursive: true })
  writeFileSync(`${chinese}/strings.xml`, `<?xml version="1.0" encoding="utf-8"?>
<resources>
    <string name="app_name">岚途</string>
    <string name="title_activity_main">岚途</string>
</resources>
`)
}

const reasons = {
  NSCameraUsageDescription: 'App needs access to your camera to take photos',
  NSMicrophoneUsageDescription: 'Videos that you take here are recorded with their sound',
  NSLocationWhenInUseUsageDescription: 'Your location shows you what is near',
}

edit('ios/App/App/Info.plist',
  add('</dict>\n</plist>', `	<key>CFBundleURLTypes</key>
	<array><dict><key>CFBundleURLSchemes</key><array><string>${linkScheme}</string></array></dict></array>
`),
  ...Object.entries(reasons).map(([key, reason]) => add('</dict>\n</plist>', `	<key>${key}</key>\n	<string>${reason}</string>\n`)),
)
edit('ios/App/App.xcodeproj/project.pbxproj',
  set(/(CURRENT_PROJECT_VERSION = )\d+/g, versionCode), set(/(MARKETING_VERSION = )[\d.]+/g, version))
