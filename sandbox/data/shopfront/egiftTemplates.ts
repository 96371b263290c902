/*
 * Turns a market's fixed messages into e-gift templates. The position counts from 0 in list order,
 * and the id is made from the text, so moving a message keeps its id while rewording it doesn't.
 * The active mark is a string, not a boolean.
 */
import { idOf } from '../../kit/random';
import type { Market } from '../accounts';

const MESSAGES: Record<Market, string[]> = {
  id: [
    'Selamat ulang tahun! Semoga harimu secantik dirimu.',
    'Terima kasih sudah selalu ada. Saatnya memanjakan diri!',
    'Selamat atas pencapaianmu, aku bangga sekali!',
    'Hadiah kecil untuk orang yang paling spesial.',
  ],
  vn: [
    'Chúc mừng sinh nhật! Chúc bạn luôn xinh đẹp và rạng rỡ.',
    'Cảm ơn bạn đã luôn ở bên. Hãy nuông chiều bản thân nhé!',
    'Chúc mừng thành công của bạn, mình rất tự hào!',
    'Một món quà nhỏ dành cho người đặc biệt nhất.',
  ],
};

export const egiftTemplates = (market: Market) =>
  MESSAGES[market].map((message, position) => ({
    _id: idOf(`e-gift template ${message}`),
    message,
    position,
    is_active_in_tavrine: 'true',
  }));
