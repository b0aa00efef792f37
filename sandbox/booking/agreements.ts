/*
 * Holds agreement texts as HTML and looks one up by its code, worded by the given say.
 * GET_USER_AGREEMENT passes on the code from the request, so a code without an entry has to be
 * expected.
 */
import type { Say, Words } from '../words'

/**
 * Every entry gives English, Chinese and German in this order, so a new one needs its texts in the
 * same places.
 */
const texts: Record<string, Words> = {
  golf_booking_service_agreement: [
    '<h3>Booking a golf course</h3><p>We pass your booking on to the course and tell you as soon as it is confirmed. The round itself is provided by the course, by its own rules.</p><p>The price that you see when you book is the price that you pay. Changes and cancellations follow the terms of the chosen price.</p>',
    '<h3>球场预订服务协议</h3><p>我们将您的预订转交球场，并在确认后立即通知您。打球服务由球场按其规定提供。</p><p>您预订时看到的价格即为实付价格。变更与取消按所选价格的规则执行。</p>',
    '<h3>Buchung eines Golfplatzes</h3><p>Wir geben Ihre Buchung an den Platz weiter und melden uns, sobald sie bestätigt ist. Die Runde selbst bietet der Platz nach seinen eigenen Regeln an.</p><p>Sie zahlen den Preis, den Sie bei der Buchung sehen. Für Änderungen und Stornierungen gelten die Bedingungen des gewählten Preises.</p>',
  ],
  personal_information_authorization_statement: [
    '<h3>Your personal data</h3><p>The course learns the names of the players and how to reach you, so that it can expect you. Nobody else does.</p>',
    '<h3>个人信息保护协议</h3><p>为便于接待，球场将获知球员姓名和您的联系方式。除此之外不会提供给任何人。</p>',
    '<h3>Ihre persönlichen Daten</h3><p>Der Platz erfährt die Namen der Spieler und wie Sie zu erreichen sind, damit er Sie erwarten kann. Sonst erfährt es niemand.</p>',
  ],
}

/**
 * An unknown code gives undefined before say is called, and the command turns that into a refusal.
 */
export const agreementText = (code: string, say: Say) => texts[code] && say(texts[code])
