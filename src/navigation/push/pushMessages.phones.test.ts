import { sentTo } from '@test/trackers';
import { Platform } from 'react-native';
import { handleNotificationPress } from './pushMessages';

test('a pressed marketing push keeps its address in the app', async () => {
  handleNotificationPress({ type: 'order' });
  handleNotificationPress({ source: 'Insider', ins_dl_url_scheme: 'https://tavrine.example/promo' });

  const scheme = Platform.OS === 'ios' ? 'kivo' : 'https';
  expect(await sentTo('insider.handleNotification')).toEqual([
    [{ source: 'Insider', ins_dl_url_scheme: `${scheme}://tavrine.example/promo` }],
  ]);
});
