/**
 * Texts of a prompt that asks for leave to send notifications, with a separate title for chat
 * messages alone.
 */
export const PERMISSION_ALERT_MSG = {
  TITLE: "Don't miss out on our latest updates and offers",
  TITLE_TAVRENO_CHAT: 'Turn on notifications only for tavreno chat messages!',
  DESCRIPTION:
    'Tavreno would like to send you notifications which may include alerts, sounds and notification badges. These can be configured in settings',
  DONT_ALLOW_BTN: "Don't Allow",
  ALLOW: 'Allow',
} as const;
