/*
 * Shows a message with the news' default picture in place of a list, and has a ready wording for
 * failed loads. NewsFailure goes through NewsNotice and must be given a retry, whereas a plain
 * notice may leave it out.
 */
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { NEWS_ICONS } from '../NEWS_ICONS';

interface NewsNoticeProps {
  title: string;
  text: string;
  /** After a failure. */
  onTryAgain?: () => void;
}

/** Stands where articles would. */
export const NewsNotice = ({ title, text, onTryAgain }: NewsNoticeProps) => (
  <Notice
    onPress={onTryAgain}
    picture={NEWS_ICONS.defaultNewsIcon}
    pictureStyle={{ width: 162, height: 78, borderRadius: 10 }}
    testID="news"
    text={text}
    title={title}
  />
);

/** The notice for whatever didn't load. */
export const NewsFailure = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <NewsNotice
    onTryAgain={onTryAgain}
    text="Check your connection and try again."
    title="The news didn’t load"
  />
);
