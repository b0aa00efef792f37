/**
 * Draws an outside map service's map in a frame of its own, where its script reaches nothing of the app. The app sends
 * what stands on the map, and hears which of it was tapped.
 */

const marks = []
let map

/** Makes a wrapped name as wide as its longest line, not as wide as it was allowed to be. */
const fitLines = name => {
  const lines = new Range()
  lines.selectNodeContents(name)
  name.style.width = `${Math.ceil(lines.getBoundingClientRect().width)}px`
}

const draw = ({ longitude, latitude, name, image, type }, place) => {
  const mark = document.createElement('button')
  mark.className = `mark ${type}`
  if (image) mark.append(Object.assign(new Image(), { src: image, alt: '', draggable: false }))
  const words = Object.assign(document.createElement('span'), { textContent: name })
  mark.append(words)
  mark.addEventListener('click', () => parent.postMessage({ tapped: place }, '*'))
  const point = new BMapGL.Point(longitude, latitude)
  const overlay = new BMapGL.Overlay()
  overlay.initialize = () => {
    map.getPanes().labelPane.append(mark)
    fitLines(words)
    return mark
  }
  overlay.draw = () => {
    const { x, y } = map.pointToOverlayPixel(point)
    Object.assign(mark.style, { left: `${x}px`, top: `${y}px` })
    mark.hidden = map.getZoom() < 2 || map.getZoom() > 17
  }
  map.addOverlay(overlay)
  return overlay
}

const begin = ({ longitude, latitude }, zoom) => {
  map = new BMapGL.Map('map')
  map.centerAndZoom(new BMapGL.Point(longitude, latitude), zoom)
  map.enableScrollWheelZoom(true)
  map.addControl(new BMapGL.ScaleControl())
  map.addControl(new BMapGL.ZoomControl())
}

const show = ({ spots, start, zoom }) => {
  if (!map) begin(start, zoom)
  marks.splice(0).forEach(mark => map.removeOverlay(mark))
  marks.push(...spots.map(draw))
}

addEventListener('message', ({ source, data }) => {
  if (source !== parent || !window.BMapGL) return
  try {
    show(data)
    parent.postMessage({ drawn: true }, '*')
  } catch {
    // Without WebGL, for example, nothing can be drawn.
    parent.postMessage({ ready: false }, '*')
  }
})

addEventListener('load', () => parent.postMessage({ ready: !!window.BMapGL }, '*'))

// The script brings more of itself while the page is still being read, and cannot come later. It runs in the app's frame
// only, where it has an origin of its own: opened in another way, this page could run anybody's script as the app's.
const address = new URLSearchParams(location.search).get('script')
if (origin === 'null') document.write(`<script src="${address.replaceAll('"', '%22')}"></` + 'script>')
