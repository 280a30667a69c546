/** Those whom a push is about, or all who have asked about one listing. */
export type NotificationLeadsParams =
  | { service: string; leadUserIds: readonly string[] }
  | { id: number | string; type: string; isCommercial?: boolean; source?: string };

export interface NotificationRoutes {
  NOTIFICATION_LEADS: NotificationLeadsParams;
}
