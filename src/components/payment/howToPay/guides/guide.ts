/** Titles and steps mark their bold runs with `**`. */
export interface GuideSection {
  title: string;
  content: string[];
}

export interface Guide {
  instructions: GuideSection[];
}

export const through = (channel: string, content: string[]): GuideSection => ({
  title: `Panduan Pembayaran melalui **${channel}**`,
  content,
});

export const untitled = (...content: string[]): Guide => ({ instructions: [{ title: '', content }] });
