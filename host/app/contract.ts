/** Something that a bundle asked of the host. */
export interface HostCall {
  module: string;
  method: string;
  /** As the native side would see them: plain data, without the callbacks. */
  args: unknown[];
}

/** What the page offers the phone in its frame. */
export interface Desk {
  os: 'android' | 'ios';
  record(call: HostCall): void;
  remoteConfig(bundleKey: string): string | undefined;
  /** What the person at the page decided about one of the phone's SDKs. */
  choice(name: string): string;
  /** A tile of the phone's home screen was tapped. */
  choose(root: string): void;
  /** The phone is up: the page opens what was chosen. */
  connect(phone: Phone): void;
}

/** The root on top of the phone, and the screens that are open in it. */
export interface Place {
  root: string;
  props: object;
  screens: object | undefined;
}

/** What a person at the page can do to the phone. */
export interface Phone {
  open(root: string, props: object, screens?: object): void;
  place(): Place | undefined;
  goHome(): void;
  pressBack(): void;
  openLink(url: string): void;
  /** Answers whether a bundle was waiting for one. */
  receiveMessage(text: string): boolean;
}

declare global {
  interface Window {
    tavrenoDesk?: Desk;
    hostLog: HostCall[];
  }
}
