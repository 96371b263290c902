import { phone } from '@test/native/phone';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { files } from '@/platform/files';
import { imageUploadService } from './imageUploadService';

const BYTES = Uint8Array.of(0xff, 0xd8, 0x00, 0x80);
const PHOTO = { filename: 'a&b #1.jpg', filepath: 'file:///picked/a.jpg', filetype: 'image/jpeg' };

const log = jest.spyOn(console, 'log');

beforeEach(async () => {
  log.mockReset().mockImplementation();
  phone.files.set(PHOTO.filepath, BYTES);
  await startApp(ACCOUNTS.sari);
});

test("the bytes reach the public address without any of the app's headers", async () => {
  const url = await imageUploadService.uploadImage(PHOTO);

  const [announcement] = await sandbox.requests('/pre-signed-url');
  expect(announcement?.query).toEqual({ fileName: PHOTO.filename, contentType: 'image/jpeg' });
  expect(announcement?.headers.authorization).toMatch(/^Bearer /);

  const [transfer] = await sandbox.requests('PUT /files');
  expect(transfer?.headers).toMatchObject({ 'content-type': 'image/jpeg', 'content-encoding': 'base64' });
  expect(Object.keys(transfer?.headers ?? {}).join()).not.toMatch(/authorization|session|device|mobapp|vel-/);
  expect(await files.readBytes(await files.download(url ?? '', files.cachePath('copy')))).toEqual(BYTES);
});

test('a photo-library asset goes up under a fresh name and leaves no copy behind', async () => {
  const url = await imageUploadService.uploadImage({
    filename: 'a.heic',
    filepath: 'ph://A1',
    filetype: 'image',
  });

  expect(url).toMatch(/\d+-\d{13}\.jpeg$/);
  expect([...phone.files.keys()]).toEqual([PHOTO.filepath]);
});

test.each([
  ['the answer has no address', () => sandbox.answer('/pre-signed-url', { url: '' }), 0],
  ['the address is refused', () => sandbox.fail('/pre-signed-url'), 0],
  ['the file is gone', () => phone.files.clear(), 0],
  ['the transfer is refused', () => sandbox.fail('PUT /files', { status: 403 }), 1],
])('gives null, and logs no secret, when %s', async (_, arrange, transfers) => {
  await arrange();

  expect(await imageUploadService.uploadImage(PHOTO)).toBeNull();
  expect(await sandbox.requests('PUT /files')).toHaveLength(transfers);
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/Bearer|signature=/);
});
