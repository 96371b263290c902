import { type TextKey, t } from '@/i18n';

interface Piece {
  text: string;
  bold?: boolean;
}

export interface Caption {
  pieces: Piece[];
  fontSize: number;
  /** From the picture's top. */
  top: number;
  type: 'textDecorative' | 'textDecorativeMedium' | 'textDecorativeBold';
}

const plain = (key: TextKey): Piece => ({ text: t(key) });
const bold = (key: TextKey): Piece => ({ text: t(key), bold: true });
const BREAK: Piece = { text: '\n' };

/** The texts over each of the five pictures. */
export function slideCaptions(inIndonesia: boolean, isSmall: boolean): Caption[][] {
  const sized = (normal: number, small: number) => (isSmall ? small : normal);

  const title = (keys: TextKey[], smallTop = 75): Caption => ({
    pieces: [{ text: keys.map((key) => t(key).toUpperCase()).join('\n') }],
    fontSize: sized(inIndonesia ? 30 : 27, 24),
    top: sized(90, smallTop),
    type: 'textDecorativeBold',
  });
  const message = (...pieces: Piece[]): Caption => ({
    pieces,
    fontSize: 18,
    top: sized(190, 160),
    type: 'textDecorative',
  });

  return [
    [
      {
        pieces: [plain('WELCOME_NEW_VESSA')],
        fontSize: sized(27, 24),
        top: inIndonesia ? sized(105, 90) : sized(85, 70),
        type: 'textDecorativeBold',
      },
      {
        ...message(plain('WELCOME_NEW_MSG_1_1'), BREAK, plain('WELCOME_NEW_MSG_1_2')),
        fontSize: 20,
        top: sized(320, inIndonesia ? 300 : 240),
      },
    ],
    [
      title(['WELCOME_NEW_TITLE_2_1', 'WELCOME_NEW_TITLE_2_2'], 70),
      message(plain('WELCOME_NEW_MSG_2_1'), BREAK, bold('PICK_UP'), plain('WELCOME_NEW_MSG_2_2')),
    ],
    [
      title(['WELCOME_NEW_TITLE_3']),
      message(
        plain('WELCOME_NEW_MSG_DARI'),
        bold('REAL_USERS_AND_EXPRETS'),
        BREAK,
        plain('WELCOME_NEW_MSG_3'),
      ),
    ],
    [
      title(['WELCOME_NEW_TITLE_4']),
      message(
        plain('WELCOME_NEW_MSG_4_1'),
        bold('DISKON'),
        BREAK,
        plain('ATAU'),
        bold('BEAUTIES'),
        plain('WELCOME_NEW_MSG_4_2'),
      ),
    ],
    [
      {
        pieces: [plain('WELCOME_NEW_TITLE_5')],
        fontSize: 20,
        top: sized(70, 60),
        type: 'textDecorativeMedium',
      },
    ],
  ];
}
