/** What a purchase is confirmed with. */
export const TITLE = 'Congratulations <fname>! Your <plan> plan has been activated';
export const SUB_TITLE = 'Relationship Manager will reach out to you on <phone> within 24-48 hours';

/** What a buyer does next. */
export const getFooterSubheading = (isRmEnabled?: boolean): { title: string } => ({
  title: isRmEnabled
    ? 'Share your requirements now and your Relationship Manager will find the perfect match for you'
    : 'Share your requirements now for instant alerts and communications',
});
