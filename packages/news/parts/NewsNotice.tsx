import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { NEWS_ICONS } from '../NEWS_ICONS';
import { texts } from './texts';

interface NewsNoticeProps {
  title: string;
  text: string;
  /** After a failure. */
  onTryAgain?: () => void;
}

/** Stands where articles would. */
export const NewsNotice = ({ title, text, onTryAgain }: NewsNoticeProps) => (
  <View accessibilityRole={onTryAgain && 'alert'} style={styles.notice}>
    <KitImage source={NEWS_ICONS.defaultNewsIcon} style={styles.picture} />
    <BaseText look={texts.section}>{title}</BaseText>
    <BaseText look={[texts.summary, styles.text]}>{text}</BaseText>
    {onTryAgain && (
      <ActionButton
        backgroundColor={COLORS.purple}
        containerStyle={styles.button}
        onPress={onTryAgain}
        testID="newsTryAgain"
        title="Try again"
      />
    )}
  </View>
);

/** The notice for whatever didn't load. */
export const NewsFailure = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <NewsNotice
    onTryAgain={onTryAgain}
    text="Check your connection and try again."
    title="The news didn’t load"
  />
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingHorizontal: 32, paddingVertical: 40 },
  picture: { width: 162, height: 78, borderRadius: 10, marginBottom: 20 },
  text: { marginTop: 6, fontSize: 14, textAlign: 'center' },
  button: { marginTop: 20, paddingHorizontal: 28 },
});
