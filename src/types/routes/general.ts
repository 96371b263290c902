export type GeneralRoutes = {
  WebViewScreen: { url: string; title?: string };
  ChatWithUsScreen: undefined;
  QuovinaScreen: { webView: string };
  HelpCenterScreen: undefined;
  RenderWebView: { url: string };
  NotFound404Screen: undefined;
  NetworkLoggerScreen: undefined;
  SelectionScreen: {
    data: readonly object[];
    idKey?: string;
    nameKey?: string;
    onSelect(item: object): void;
  };
};
