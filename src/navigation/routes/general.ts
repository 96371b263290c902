import { NetworkLoggerScreen } from '@/screens/general/NetworkLoggerScreen';
import { NotFound404Screen } from '@/screens/general/NotFound404Screen';
import { SelectorScreen } from '@/screens/general/SelectorScreen';
import { ChatWithUsScreen } from '@/screens/web/ChatWithUsScreen';
import { HelpCenterScreen } from '@/screens/web/HelpCenterScreen';
import { QuovinaScreen } from '@/screens/web/QuovinaScreen';
import { RenderWebView } from '@/screens/web/RenderWebView';
import { WebViewScreen } from '@/screens/web/WebViewScreen';
import type { GeneralRoutes } from '@/types/routes/general';
import { leftTitle, stackTitle } from '../header/headerSpec';
import { REFRESH_MENU } from '../header/rightParts';
import { MAIN_AND_GUEST, type RouteTable } from '../routeEntry';

export const generalRoutes: RouteTable<GeneralRoutes> = {
  WebViewScreen: {
    screen: () => WebViewScreen,
    stacks: ['root'],
    header: ({ title }) => stackTitle(title || 'KIVO by Tavrine', { right: REFRESH_MENU }),
  },
  ChatWithUsScreen: {
    screen: () => ChatWithUsScreen,
    once: true,
    header: () => leftTitle('Chat with Us', { right: REFRESH_MENU }),
  },
  QuovinaScreen: {
    screen: () => QuovinaScreen,
    header: () => leftTitle('KIVO by Tavrine', { right: REFRESH_MENU }),
  },
  HelpCenterScreen: {
    screen: () => HelpCenterScreen,
    stacks: MAIN_AND_GUEST,
    header: () => leftTitle('Help Center', { right: { type: 'right', refresh: true, popBackToHome: true } }),
  },
  RenderWebView: {
    screen: () => RenderWebView,
    stacks: ['review'],
  },
  NotFound404Screen: {
    screen: () => NotFound404Screen,
    stacks: MAIN_AND_GUEST,
  },
  NetworkLoggerScreen: {
    screen: () => NetworkLoggerScreen,
    stacks: ['root'],
    header: () => stackTitle('Network Logger'),
  },
  SelectionScreen: {
    screen: () => SelectorScreen,
    header: () => leftTitle('Selector'),
  },
};
