import { shield } from '../../drawing/community';
import { disc, tick } from '../../drawing/ornaments';
import { paint } from '../../drawing/palette';
import { join, lettering, place, rect, type Size } from '../../drawing/shapes';
import * as glyphs from '../glyphs';
import { figure, motif, outline, plate, roundel, wordmark } from '../kinds';

const BANK: Size = [60, 25];
const CARD: Size = [36, 24];

const initial = (letter: string, color: string) =>
  motif((fill) => disc(lettering(letter, 50, 50, 58, paint.white), fill), color);

// Other companies appear by plain name or by a generic glyph: their logos are theirs.
export const partnerIcons = {
  BCA_BANK_ICON: wordmark('BCA', BANK, paint.navy),
  BNI_BANK_ICON: wordmark('BNI', BANK, paint.teal),
  BRI_BANK_ICON: wordmark('BRI', BANK, paint.navy),
  BRIVA_BANK: wordmark('BRIVA', BANK, paint.navy),
  MANDIRI_BANK_ICON: wordmark('Mandiri', BANK, paint.navy),
  PERMATA_BANK_ICON: wordmark('Permata', BANK, paint.teal),
  CC_VISA: plate('Visa', CARD, paint.navy),
  CC_MASTERCARD: figure(CARD, paint.ink, (fill) =>
    join(
      rect(0, 0, 36, 24, fill, 4),
      lettering('Master', 18, 7.5, 9, paint.white),
      lettering('card', 18, 16.5, 9, paint.white),
    ),
  ),
  ATOME_ICON: wordmark('Atome', [153, 48], paint.ink),
  DANA_ICON: wordmark('DANA', [140, 40], paint.blue),
  GOPAY_ICON: wordmark('GoPay', [140, 45], paint.teal),
  GPN_ICON: plate('GPN', [102, 120], paint.red),
  INDOMARET_ICON: wordmark('Indomaret', [141, 48], paint.navy),
  LINKAJA_ICON: plate('LinkAja', [58, 54], paint.red),
  MOTION_PAY: wordmark('MotionPay', [180, 40], paint.navy),
  OVO_ICON: wordmark('OVO', [138, 45], paint.plum),
  VOSPAY_ICON: wordmark('Vospay', [150, 40], paint.teal),

  GOSEND: figure([57, 11], paint.green, (fill) => lettering('GOSEND', 28.5, 5.5, 12.5, fill)),
  GO_SEND_LOGO: plate('GoSend', [40, 32], paint.green),
  BPOM_LABEL: motif(
    (fill) =>
      shield(fill, join(lettering('BPOM', 50, 37, 22, paint.white), place(tick(paint.white), 50, 65, 52))),
    paint.navy,
  ),

  INSTAGRAM: outline(glyphs.camera),
  INSTAGRAM_ICON: outline(glyphs.camera, paint.white),
  INSTAGRAM_LIGHT: roundel(glyphs.camera, paint.rose),
  FACEBOOK: initial('f', paint.ink),
  FACEBOOK_LARGE_ICON: initial('f', paint.blue),
  FB_ICON: motif((fill) => disc(lettering('f', 50, 50, 70, paint.blue), fill), paint.white),
  TWITTER: outline(glyphs.bird),
  X_ICON: initial('X', paint.ink),
  YOUTUBE: outline(glyphs.squarePlay),
  OTHER_LINK: outline(glyphs.globe),
  WHATSAPP: roundel(glyphs.phone, paint.green),
  WA_CHAT: roundel(glyphs.phone, paint.green),
  LINE_CHAT: roundel(glyphs.messageCircleMore, paint.green),
  EMAIL: roundel(glyphs.mail, paint.cloud, paint.ink),
  COPY_LINK: roundel(glyphs.link, paint.cloud, paint.ink),
  CIRCLED_MORE: roundel(glyphs.ellipsis, paint.cloud, paint.ink),
};
