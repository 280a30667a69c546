/*
 * Shows the home that a thread is about, with the card for a visit below it. The home is looked up
 * in the store under a key made from the dialog, and is asked for when it isn't there. One request
 * state in the store serves the homes of all chats, so it is read together with the entry for this
 * one.
 */
import { useEffect, type ReactNode } from 'react';
import House from 'lucide-react-native/icons/house';
import { StyleSheet, View } from 'react-native';
import { getPriceToRender } from '@tavreno/common/domain/listings/listingPrices';
import { titleOf } from '@tavreno/common/domain/listings/listingTexts';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ChatInboxRow } from '../chatActions';
import { chatHomeKey } from '../chatHomeKey';
import { askForChatHomes } from '../chatHomes';
import { VisitCard } from '../visits/VisitCard';

interface ChatPropertyCardProps {
  dialog: ChatInboxRow;
  isSellerFlow: boolean;
  isPropertySold: boolean;
}

const HomeLine = ({ dialog, isPropertySold }: Omit<ChatPropertyCardProps, 'isSellerFlow'>): ReactNode => {
  const dispatch = useSellerDispatch();
  // Three cases: undefined is not known yet, null is known to be gone, and anything else is the
  // home to draw.
  const home = useSellerSelector(({ chat }) => chat.propertiesData[chatHomeKey(dialog)]);
  const request = useSellerSelector(({ chat }) => chat.homes);
  const ask = (): void => askForChatHomes([dialog]).forEach((action) => void dispatch(action));
  // Waiting while a request is pending avoids a second one. If that request was for other homes
  // and ends without an error, this turns true and the effect asks for this one. After an error it
  // stays false, or a failing request would be repeated without end; only the press on TryAgain
  // asks then.
  const isMissing = home === undefined && request !== 'pending' && request !== 'error';
  useEffect(() => {
    if (isMissing) askForChatHomes([dialog]).forEach((action) => void dispatch(action));
  }, [dialog, dispatch, isMissing]);

  // Has to come before the next check, which null would pass too, leaving a placeholder for a home
  // that won't come.
  if (home === null) return <RoleText tone="quiet">This home isn’t listed any more</RoleText>;
  // A home that is already in the store is drawn even when the latest request failed. The
  // placeholder is as high as the picture, so the card hardly moves when the home arrives.
  if (!home)
    return request === 'error' ? (
      <TryAgain onPress={ask} text="This home didn’t load" />
    ) : (
      <Stub>
        <StubBlock height={SIZE} width="100%" />
      </Stub>
    );
  return (
    <View style={styles.home}>
      <View style={styles.picture}>
        {home.coverImageUrl ? (
          <KitImage source={home.coverImageUrl} style={styles.picture} />
        ) : (
          <House color={ROLES.light.accent} size={22} />
        )}
      </View>
      <View style={styles.words}>
        <RoleText numberOfLines={1}>{titleOf(home)}</RoleText>
        <RoleText kind="note" numberOfLines={1} tone="quiet">
          {getPriceToRender(home)}
        </RoleText>
      </View>
      {isPropertySold && (
        <RoleText kind="note" style={styles.sold} tone="danger">
          Sold
        </RoleText>
      )}
    </View>
  );
};

/** What a thread is about: the home, and a visit there. */
export const ChatPropertyCard = ({ dialog, isSellerFlow, isPropertySold }: ChatPropertyCardProps) => (
  <View style={styles.card} testID="chatHome">
    <HomeLine dialog={dialog} isPropertySold={isPropertySold} />
    <VisitCard dialog={dialog} isPropertySold={isPropertySold} isSellerFlow={isSellerFlow} />
  </View>
);

/**
 * Declared below its use, which works because the components read it when they render, after the
 * whole module has run.
 */
const SIZE = 44;

const styles = StyleSheet.create({
  card: {
    rowGap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  home: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  picture: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: ROLES.light.tint,
  },
  words: { flex: 1, rowGap: 2 },
  sold: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 6, backgroundColor: ROLES.light.inset },
});
