export interface CrashSettings {
  dsn: string;
  environment: string;
  release: string;
  /** Tells the bundles apart within one release. */
  distribution: string;
  keepEvent(event: { level?: string }): boolean;
  onReady(): void;
}
