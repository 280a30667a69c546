/*
 * Shows a logged-in payer one message from the store, chosen by whether they have paid before. If
 * the store has no messages, the banner asks for them itself and draws nothing until they arrive.
 * They stay in the store, so a banner mounted later finds them there.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';

interface InfoMessagesBannerProps {
  containerStyle?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<TextStyle>;
}

/** What the back end has to say to everybody who pays now. */
export const InfoMessagesBanner = ({ containerStyle, messageStyle }: InfoMessagesBannerProps) => {
  const dispatch = useDispatch();
  const isLoggedIn = useSuiteSelector(UserSelectors.getIsLoggedIn);
  const isReturning = useSuiteSelector(POCSelectors.getIsReturningUser);
  const messages = useSuiteSelector(POCSelectors.getInfoMessages);
  const isMissing = isEmpty(messages);
  // Depends on whether messages are missing, not on the messages themselves: an answer that leaves
  // them empty does not change the flag, so it starts no endless round of requests.
  useEffect(() => {
    if (isLoggedIn && isMissing) dispatch(POCActions.fetchInfoMessage());
  }, [dispatch, isLoggedIn, isMissing]);

  // Only the message for this kind of payer counts: if it is empty, nothing is drawn, even when
  // the other one has a text.
  const message = isReturning ? messages.returningUserMsg : messages.newUserMsg;
  if (!isLoggedIn || !message) return null;
  return (
    <View style={[styles.banner, containerStyle]}>
      <BaseText look={[styles.message, messageStyle]}>{message}</BaseText>
    </View>
  );
};

/**
 * The same banner on a darker ground: containerStyle comes after the banner's own style and so
 * wins.
 */
export const PlainInfoMessagesBanner = () => <InfoMessagesBanner containerStyle={styles.plain} />;

const styles = StyleSheet.create({
  banner: {
    marginBottom: 16,
    marginHorizontal: 24,
    padding: 10,
    borderRadius: 10,
    backgroundColor: VELTO_COLORS.white10,
  },
  plain: { backgroundColor: VELTO_COLORS.black37 },
  message: { ...TEXT_STYLES.note, color: VELTO_COLORS.grey3 },
});
