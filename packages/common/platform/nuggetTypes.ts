export interface SupportChatAuth {
  /** Empty when there is none. */
  accessToken: string;
  httpCode: number;
}

/** Whom the chat asks who the person is. */
export interface NuggetAuthDelegate {
  getAuthInfo(): Promise<SupportChatAuth>;
  refreshAuthInfo(): Promise<SupportChatAuth>;
}

export type NuggetInstanceArguments = [
  names: { nameSpace: string },
  bot: { botProperties: Readonly<Record<string, readonly string[]>> },
  ...rest: [boolean, object, object, object, boolean],
];

export interface NuggetInstance {
  setAuthDelegate(delegate: NuggetAuthDelegate): void;
  /** Shows the page of the chat that an app link names. */
  openLink(link: string): void;
}
