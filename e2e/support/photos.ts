import type { Locator, Page } from '@playwright/test';

/** Drags from the middle of an element. */
export async function drag(page: Page, target: Locator, right: number, down: number) {
  await target.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + right, y + height / 2 + down, { steps: 8 });
  await page.mouse.up();
}

/** The size of a picture, and its colour at a point given in shares of its sides. */
export const inspectPicture = (page: Page, address = '', point = { x: 0.5, y: 0.5 }) =>
  page.evaluate(
    async ({ address, x, y }) => {
      const picture = await createImageBitmap(await (await fetch(address)).blob());
      const { width, height } = picture;
      const pen = new OffscreenCanvas(width, height).getContext('2d');
      pen?.drawImage(picture, 0, 0);
      const [red = 0, green = 0, blue = 0] = pen?.getImageData(width * x, height * y, 1, 1).data ?? [];
      return { width, height, red, green, blue };
    },
    { address, ...point },
  );

/** A picture that is transparent all over. */
export async function clearPng(page: Page) {
  const address = await page.evaluate(() => document.createElement('canvas').toDataURL());
  return Buffer.from(address.slice(address.indexOf(',') + 1), 'base64');
}
