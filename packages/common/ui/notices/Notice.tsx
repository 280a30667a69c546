import type { ImageStyle, StyleProp } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '../buttons/ActionButton';
import { KitImage, type KitImageSource } from '../images/KitImage';
import { RoleText } from '../text/RoleText';
import { COLORS } from '../theme/COLORS';

interface NoticeProps {
  picture?: KitImageSource;
  pictureStyle?: StyleProp<ImageStyle>;
  title: string;
  text: string;
  /** What the person can do about it. */
  onPress?: () => void;
  buttonTitle?: string;
  /** Of the whole; its button adds "TryAgain". */
  testID?: string;
}

/** Stands where a page, or a large part of one, has nothing to show: it failed, or there is nothing yet. */
export const Notice = ({
  picture,
  pictureStyle,
  title,
  text,
  onPress,
  buttonTitle = 'Try again',
  testID,
}: NoticeProps) => (
  <View
    accessibilityLiveRegion={onPress && 'polite'}
    accessibilityRole={onPress && 'alert'}
    style={styles.notice}
    testID={testID}
  >
    {picture !== undefined && (
      <KitImage resizeMode="contain" source={picture} style={[styles.picture, pictureStyle]} />
    )}
    <RoleText kind="heading" style={styles.title}>
      {title}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {text}
    </RoleText>
    {onPress && (
      <ActionButton
        backgroundColor={COLORS.purple}
        containerStyle={styles.button}
        onPress={onPress}
        testID={testID && `${testID}TryAgain`}
        title={buttonTitle}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingHorizontal: 32, paddingVertical: 40 },
  picture: { marginBottom: 20 },
  // A word that somebody typed may be longer than a line.
  title: { maxWidth: '100%', fontSize: 18, lineHeight: 24, textAlign: 'center' },
  text: { maxWidth: '100%', marginTop: 6, textAlign: 'center' },
  button: { marginTop: 20, paddingHorizontal: 28 },
});
