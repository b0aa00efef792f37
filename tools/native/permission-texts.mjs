/**
 * The reasons that iOS shows when it asks for a permission, by the name of the language's resource folder. App Review
 * wants them in every language of the app, each with a use of the data.
 */
const texts = {
  en: {
    camera: 'App needs access to your camera to take photos for your posts, reviews and profile.',
    microphone: 'Vantoro records the sound of the videos that you take for posts and reviews.',
    location: 'Vantoro uses your location to find golf courses and hotels near you.',
    calendar: 'Vantoro adds your booked tee times to your calendar.',
    photos: 'Vantoro adds the pictures that you save to your photos.',
  },
  'zh-Hans': {
    camera: '需要访问您的相机以拍照，用于您的动态、点评和头像',
    microphone: '用于录制您为动态和点评拍摄的视频的声音',
    location: '用于获取当前位置，以查找您附近的球场和酒店',
    calendar: '用于将您预订的开球时间添加到日历',
    photos: '用于将您保存的图片添加到相册',
  },
  'zh-Hant': {
    camera: '需要訪問您的相機以拍照，用於您的動態、點評和頭像',
    microphone: '用於錄製您為動態和點評拍攝的影片的聲音',
    location: '用於獲取當前位置，以尋找您附近的球場和酒店',
    calendar: '用於將您預訂的開球時間加入日曆',
    photos: '用於將您儲存的圖片加入相簿',
  },
  ja: {
    camera: '投稿や口コミに使う写真を撮影します。',
    microphone: '投稿や口コミ用に撮影する動画の音声を録音します。',
    location: '近くのゴルフ場やホテルを探すために、現在地を使用します。',
    calendar: '予約したスタート時間をカレンダーに追加します。',
    photos: '保存した画像を写真に追加します。',
  },
  ko: {
    camera: '게시물과 리뷰에 올릴 사진을 찍는 데 카메라를 사용합니다.',
    microphone: '게시물과 리뷰에 올릴 동영상의 소리를 녹음합니다.',
    location: '가까운 골프장과 호텔을 찾는 데 위치를 사용합니다.',
    calendar: '예약한 티타임을 캘린더에 추가합니다.',
    photos: '저장한 이미지를 사진 앱에 추가합니다.',
  },
  th: {
    camera: 'Vantoro ใช้กล้องเพื่อถ่ายรูปสำหรับโพสต์และรีวิวของคุณ',
    microphone: 'Vantoro บันทึกเสียงของวิดีโอที่คุณถ่ายสำหรับโพสต์และรีวิว',
    location: 'Vantoro ใช้ตำแหน่งของคุณเพื่อค้นหาสนามกอล์ฟและโรงแรมใกล้คุณ',
    calendar: 'Vantoro เพิ่มทีไทม์ที่คุณจองลงในปฏิทินของคุณ',
    photos: 'Vantoro เพิ่มรูปที่คุณบันทึกลงในคลังรูปภาพของคุณ',
  },
  de: {
    camera: 'Vantoro nutzt die Kamera für die Fotos zu Ihren Beiträgen und Bewertungen.',
    microphone: 'Vantoro nimmt den Ton der Videos auf, die Sie für Beiträge und Bewertungen drehen.',
    location: 'Vantoro nutzt Ihren Standort, um Golfplätze und Hotels in Ihrer Nähe zu finden.',
    calendar: 'Vantoro trägt gebuchte Startzeiten in Ihren Kalender ein.',
    photos: 'Vantoro legt Bilder, die Sie sichern, in Ihren Fotos ab.',
  },
  fr: {
    camera: 'Vantoro utilise l’appareil photo pour les photos de vos publications et de vos avis.',
    microphone: 'Vantoro enregistre le son des vidéos que vous filmez pour vos publications et vos avis.',
    location: 'Vantoro utilise votre position pour trouver des golfs et des hôtels près de vous.',
    calendar: 'Vantoro ajoute les départs que vous avez réservés à votre calendrier.',
    photos: 'Vantoro ajoute les images que vous enregistrez à vos photos.',
  },
  es: {
    camera: 'Vantoro usa la cámara para las fotos de sus publicaciones y reseñas.',
    microphone: 'Vantoro graba el sonido de los vídeos que hace para sus publicaciones y reseñas.',
    location: 'Vantoro usa su ubicación para encontrar campos de golf y hoteles cerca de usted.',
    calendar: 'Vantoro añade a su calendario las horas de salida que ha reservado.',
    photos: 'Vantoro añade a sus fotos las imágenes que guarda.',
  },
  sv: {
    camera: 'Vantoro använder kameran för bilder till dina inlägg och omdömen.',
    microphone: 'Vantoro spelar in ljudet i videor som du filmar till inlägg och omdömen.',
    location: 'Vantoro använder din plats för att hitta golfbanor och hotell nära dig.',
    calendar: 'Vantoro lägger till dina bokade starttider i kalendern.',
    photos: 'Vantoro lägger till bilder som du sparar bland dina foton.',
  },
  nl: {
    camera: 'Vantoro gebruikt de camera voor foto’s bij je berichten en reviews.',
    microphone: 'Vantoro neemt het geluid op van video’s die je voor berichten en reviews maakt.',
    location: 'Vantoro gebruikt je locatie om golfbanen en hotels bij je in de buurt te vinden.',
    calendar: 'Vantoro zet je geboekte starttijden in je agenda.',
    photos: 'Vantoro zet afbeeldingen die je bewaart bij je foto’s.',
  },
  vi: {
    camera: 'Vantoro dùng camera để chụp ảnh cho bài viết và đánh giá của bạn.',
    microphone: 'Vantoro ghi âm thanh của video mà bạn quay cho bài viết và đánh giá.',
    location: 'Vantoro dùng vị trí của bạn để tìm sân golf và khách sạn ở gần bạn.',
    calendar: 'Vantoro thêm tee time bạn đã đặt vào lịch của bạn.',
    photos: 'Vantoro thêm hình ảnh bạn lưu vào thư viện ảnh của bạn.',
  },
  ms: {
    camera: 'Vantoro menggunakan kamera untuk mengambil foto bagi hantaran dan ulasan anda.',
    microphone: 'Vantoro merakam bunyi video yang anda ambil untuk hantaran dan ulasan.',
    location: 'Vantoro menggunakan lokasi anda untuk mencari padang golf dan hotel berdekatan.',
    calendar: 'Vantoro menambah masa tee-off yang anda tempah ke kalendar anda.',
    photos: 'Vantoro menambah gambar yang anda simpan ke foto anda.',
  },
  id: {
    camera: 'Vantoro menggunakan kamera untuk mengambil foto bagi postingan dan ulasan Anda.',
    microphone: 'Vantoro merekam suara video yang Anda buat untuk postingan dan ulasan.',
    location: 'Vantoro menggunakan lokasi Anda untuk menemukan lapangan golf dan hotel terdekat.',
    calendar: 'Vantoro menambahkan tee time yang Anda pesan ke kalender Anda.',
    photos: 'Vantoro menambahkan gambar yang Anda simpan ke foto Anda.',
  },
}

const settingsOf = ({ camera, microphone, location, calendar, photos }) => ({
  NSCameraUsageDescription: camera,
  NSMicrophoneUsageDescription: microphone,
  NSLocationWhenInUseUsageDescription: location,
  // Never requested, but the App Store demands it since the plugin contains the call.
  NSLocationAlwaysAndWhenInUseUsageDescription: location,
  // Up to iOS 16.
  NSCalendarsUsageDescription: calendar,
  // For "Save to Photos" in the system's context menu of images.
  NSPhotoLibraryAddUsageDescription: photos,
})

const { en, ...others } = texts
/** For `Info.plist`. */
export const englishReasons = settingsOf(en)
export const translatedReasons = Object.entries(others).map(([language, text]) => [language, settingsOf(text)])
