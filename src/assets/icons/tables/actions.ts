import { playMark } from '../../drawing/ornaments';
import { paint } from '../../drawing/palette';
import { circle, faded, join, place, rect } from '../../drawing/shapes';
import * as glyphs from '../glyphs';
import { duotone, figure, motif, outline, roundel, solid } from '../kinds';

export const actionIcons = {
  COPY_ICON: outline(glyphs.copy, paint.red),
  LINK_ICON: outline(glyphs.link, paint.red),
  SHARE_ICON: outline(glyphs.share2),
  SHARE_ICON_WHITE: outline(glyphs.share2, paint.white),
  SHARE_CUSTOM_ICON: outline(glyphs.share),
  LOGOUT_ICON: outline(glyphs.logOut, paint.red),
  LOCK_ICON: duotone(glyphs.lockKeyhole),
  LOCK_ICON_OUTLINE: outline(glyphs.lockKeyhole),
  EYE_VIEW_PRODUCT_ICON: outline(glyphs.eye, paint.red),

  EDIT_PENCIL_ICON: outline(glyphs.pencil, paint.white),
  EDIT_SQUARE_ICON: outline(glyphs.squarePen),
  EDIT_SQUARE_PENCIL_ICON: outline(glyphs.squarePen, paint.red),
  DELETE_ICON: outline(glyphs.trash),
  DELETE_ICON_COLOR: duotone(glyphs.trash, paint.red),
  TRASH_ICON: outline(glyphs.trash, paint.red),
  TEXT_TEMPLATE: outline(glyphs.fileText, paint.red),

  CAMERA: outline(glyphs.camera),
  ICON_CAMERA: outline(glyphs.camera, paint.red),
  EGIFT_ICON_CAMERA: outline(glyphs.camera, paint.grey),
  ICON_GALLERY: outline(glyphs.images, paint.red),
  EGIFT_ICON_GALLERY: outline(glyphs.images, paint.grey),
  IMAGE_ICON: outline(glyphs.image, paint.grey),
  IMAGE_BOX: duotone(glyphs.image),
  IMAGE_ICON_BOX: duotone(glyphs.image),
  UPLOAD_IMAGE_ICON: outline(glyphs.imageUp, paint.red),
  UPLOAD_PHOTO: outline(glyphs.image),
  REMOVE_PHOTO: outline(glyphs.trash),
  CROP_ICON: outline(glyphs.crop, paint.white),
  ICON_CROP: outline(glyphs.crop),

  PLAY_ICON: figure([80, 52], paint.red, (fill) =>
    join(rect(0, 0, 80, 52, fill, 26), place(playMark(paint.white), 39, 26, 56)),
  ),
  PLAY_ICON_WHITE: solid(glyphs.play, paint.white),
  YOUTUBE_CIRCLE_PLAY: motif(
    (fill) => join(faded(0.55, circle(50, 50, 50, paint.ink)), playMark(fill)),
    paint.white,
  ),
  VIDEO_MUTED: roundel(glyphs.volumeX, paint.ink),

  CALL_ICON: outline(glyphs.phone),
  CHAT_ICON: outline(glyphs.messageCircleMore, paint.red),
  EMAIL_ICON: outline(glyphs.mail),
  EMAIL_PINK: duotone(glyphs.mail),
  ENVELOPE_ICON: outline(glyphs.mail, paint.red),
  SMARTPHONE_SMS_ICON: duotone(glyphs.messageSquareMore),
  MEMBER_CONTACT_ICON: roundel(glyphs.userRound, paint.blush, paint.berry),
  CONTACT_GET_MEMBER_ICON: roundel(glyphs.bookUser, paint.blush, paint.berry),
  QR_GET_MEMBER_ICON: roundel(glyphs.qrCode, paint.blush, paint.berry),
  SHARE_GET_MEMBER_ICON: roundel(glyphs.share2, paint.blush, paint.berry),
};
