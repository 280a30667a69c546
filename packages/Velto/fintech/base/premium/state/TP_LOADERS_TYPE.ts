/** The loaders that the dashboard shows by name. */
export const TP_LOADERS_TYPE = {
  order_selector_data: 'order_selector_data',
  rm_callback: 'rm_callback',
} as const;
