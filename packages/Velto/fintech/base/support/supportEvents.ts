// The words of help in analytics. Reports are built on the values, so a value never changes.

export const EC = { PAY_RENT_HELP: 'pay_rent_help' } as const;

export const EA = { ORDER_SELECTED: 'order_selected', FAQ_CLICKED: 'faq_clicked' } as const;
