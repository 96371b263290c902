/*
 * Checks how reports behave when the SDKs fail, when Insider stays silent and when a build has no
 * accounts. sentTo and sdks show what reached the libraries. sdks.broken and hasAccount are shared
 * switches, so a test that changes one affects those after it.
 */
import { order, product } from '@test/trackedRecords';
import { sdks, sentTo } from '@test/trackers';
import { Linking } from 'react-native';
import insiderLibrary from 'react-native-insider';
import { hasAccount } from '@/platform/accounts';
import { branch } from '@/platform/branch';
import { analyticsLogger } from './analyticsLogger';
import { branchEventPurchase } from './branchEvents/purchase';
import { facebookViewContent } from './facebookEvents/browsing';
import { insiderAddToCart } from './insiderTracking/buying';
import { insiderGetSmartReco } from './insiderTracking/recommendations';
import { facebookSDKInit } from './startUp';

/**
 * Sends one report or more through each of Facebook, Firebase, Branch and Insider, so that one
 * call exercises them all.
 */
function reportEverywhere() {
  facebookSDKInit();
  analyticsLogger.logCurrentScreen('ShopScreen');
  branchEventPurchase(order);
  facebookViewContent(product);
  insiderAddToCart(product, false);
}

test('failing SDKs disturb neither the caller nor later reports', async () => {
  sdks.broken = true;
  expect(reportEverywhere).not.toThrow();
  expect(await sentTo('branch.event')).toEqual([]);

  sdks.broken = false;
  // The caller's version_code must lose to the logger's own value, while its keyword passes
  // through.
  analyticsLogger.logEvent('search', { keyword: 'serum', version_code: 'mine' });
  expect(await sentTo('firebase.event')).toEqual([
    { name: 'search', parameters: { keyword: 'serum', version_code: expect.not.stringMatching('mine') } },
  ]);
});

test('a recommendation that Insider never answers has failed, and is not taken for an empty one', async () => {
  jest.useFakeTimers();
  jest.spyOn(insiderLibrary, 'getSmartRecommendation').mockReturnValue(undefined);
  // The expectation is attached before the timers run, so the rejection already has a handler when
  // the timeout fires.
  const refusal = expect(insiderGetSmartReco('11')).rejects.toThrow('Insider stays silent');
  jest.runAllTimers();
  await refusal;
  jest.useRealTimers();
});

describe('a build without accounts', () => {
  // Nothing switches the accounts on again, so tests that need an SDK belong above this block.
  beforeAll(() => {
    Object.assign(hasAccount, { firebase: false, insider: false, branch: false, facebook: false });
  });

  test('calls no SDK', async () => {
    reportEverywhere();
    // Without an account the answer is an empty list, not the rejection that a silent Insider
    // causes.
    expect(await insiderGetSmartReco('11')).toEqual([]);
    expect(sdks.calls).toEqual([]);
  });

  test('still opens plain links and shares web addresses', async () => {
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('kivo://shop.example.com/order');
    const opened = new Promise((resolve) => branch.subscribe(resolve));
    // A link that Branch did not make is handed on whole under '+non_branch_link'.
    expect(await opened).toMatchObject({ params: { '+non_branch_link': 'kivo://shop.example.com/order' } });

    const link = await branch.createShortLink({
      canonicalIdentifier: 'https://shop.example.com',
      content: { locallyIndex: true, contentDescription: '' },
      linkProperties: { feature: 'share', channel: 'facebook' },
      controlParams: { $fallback_url: 'https://shop.example.com/promo' },
    });
    // With no Branch to shorten it, the link is the fallback URL and not the canonical identifier.
    expect(link).toBe('https://shop.example.com/promo');
  });
});
