export interface CrashSettings {
  dsn: string;
  environment: string;
  release: string;
  /** Tells the bundles apart within one release. */
  distribution: string;
  /** Only requests to these may carry the reporter's own headers. */
  ownAddresses: readonly RegExp[];
  /** For the addresses that a report lists as what came before. */
  hideSecrets(url: string): string;
  keepEvent(event: { level?: string }): boolean;
  /** How often a measured run of this name is sent, from 0 to 1. Without it none is. */
  sampleRateOf?(run: string): number;
  onReady(): void;
}
