/** The app's privacy manifest and the reasons for its permissions, as the App Store requires them. */

/** Restricted APIs that plugins use, with Apple's code for the reason. */
const used = { UserDefaults: 'CA92.1', FileTimestamp: 'C617.1' }

/** Data that the app collects. */
const collected = [
  'Name',
  'EmailAddress',
  'PhoneNumber',
  'PhysicalAddress',
  'PaymentInfo',
  'PurchaseHistory',
  'PreciseLocation',
  'PhotosorVideos',
  'CustomerSupport',
  'OtherUserContent',
  'UserID',
  'DeviceID',
  'OtherDataTypes',
]

export const privacyManifest = {
  NSPrivacyTracking: false,
  NSPrivacyTrackingDomains: [],
  NSPrivacyAccessedAPITypes: Object.entries(used).map(([category, reason]) => ({
    NSPrivacyAccessedAPIType: `NSPrivacyAccessedAPICategory${category}`,
    NSPrivacyAccessedAPITypeReasons: [reason],
  })),
  NSPrivacyCollectedDataTypes: collected.map(kind => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${kind}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: ['NSPrivacyCollectedDataTypePurposeAppFunctionality'],
  })),
}

/** Shown by the system when it asks for a permission. */
export const reasons = {
  NSCameraUsageDescription: 'App needs access to your camera to take photos',
  NSMicrophoneUsageDescription: 'Videos that you take here are recorded with their sound',
  NSLocationWhenInUseUsageDescription: 'Your location shows you what is near',
  // Never requested, but the App Store demands it since the plugin contains the call.
  NSLocationAlwaysAndWhenInUseUsageDescription: 'Your location shows you what is near',
  // Up to iOS 16.
  NSCalendarsUsageDescription: 'Your tee times go to your calendar when you want that',
  // For "Save to Photos" in the system's context menu of images.
  NSPhotoLibraryAddUsageDescription: 'Pictures that you save here go to your photos',
}

/** The same in Chinese. */
export const chineseReasons = {
  'zh-Hans': {
    NSCameraUsageDescription: '需要访问您的相机以拍照',
    NSMicrophoneUsageDescription: '用于录制视频的声音',
    NSLocationWhenInUseUsageDescription: '用于获取当前位置',
    NSLocationAlwaysAndWhenInUseUsageDescription: '用于获取当前位置',
    NSCalendarsUsageDescription: '用于将开球时间添加到日历',
    NSPhotoLibraryAddUsageDescription: '用于将图片保存到相册',
  },
  'zh-Hant': {
    NSCameraUsageDescription: '需要訪問您的相機以拍照',
    NSMicrophoneUsageDescription: '用於錄製影片的聲音',
    NSLocationWhenInUseUsageDescription: '用於獲取當前位置',
    NSLocationAlwaysAndWhenInUseUsageDescription: '用於獲取當前位置',
    NSCalendarsUsageDescription: '用於將開球時間加入日曆',
    NSPhotoLibraryAddUsageDescription: '用於將圖片儲存到相簿',
  },
}
