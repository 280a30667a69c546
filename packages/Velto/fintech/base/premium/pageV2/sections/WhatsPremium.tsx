/*
 * Renders a link at the end of the header with one of two goals. Homes unlocked by an earlier plan
 * come first; without them it opens the story, provided that the config has one. The store alone
 * decides this, so the link takes no props and can vanish by itself. Before the story opens, the
 * discount's countdown is paused, while the way to the homes doesn't touch it.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { getTpStoryConfig } from '../../state/ConfigDataSelectors';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';
import { useTpTeleCrmApi } from '../flow/useTpTeleCrmApi';
import { setTpV2TimerPauseState } from '../state/pageV2Actions';
import { getSubscribedPropertiesV2, getTpRevampV2IsPg, getTpRevampV2Landing } from '../state/tpV2Selectors';

/** Leads to the plan’s story, or to the homes that an earlier plan has unlocked. */
export const WhatsPremium = () => {
  const dispatch = useSuiteDispatch();
  const navigation = usePageV2Navigation();
  const sendLead = useTpTeleCrmApi();
  const { headerText, headerImageUrl, storyImageUrls } = useSuiteSelector(getTpStoryConfig);
  // Gives a yes or no instead of the list: going from 1 home to 2 yields the same value.
  const hasHomes = useSuiteSelector(
    (state) =>
      getTpRevampV2Landing(state) && !getTpRevampV2IsPg(state) && getSubscribedPropertiesV2(state).length > 0,
  );

  const openStory = (): void => {
    dispatch(setTpV2TimerPauseState());
    navigation.navigate('TP_STORIES');
    sendLead();
  };
  // The story needs both a text and at least one image, so a config with a text and an empty
  // storyImageUrls shows nothing unless there are homes.
  if (!hasHomes && !(headerText && storyImageUrls.length)) return null;
  return (
    <PressArea
      debounceTime={800}
      hitSlop={12}
      onPress={hasHomes ? () => navigation.navigate('VIEW_ALL_UNLOCKED_PROPERTY') : openStory}
      style={styles.link}
      testID="tpV2Story"
    >
      {headerImageUrl !== '' && <KitImage source={headerImageUrl} style={styles.icon} />}
      <BaseText look={styles.title} numberOfLines={2}>
        {hasHomes ? 'Unlocked Properties' : `${headerText}?`}
      </BaseText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  link: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  icon: { width: 16, height: 16 },
  title: { ...Buttons.b12_400_u, flexShrink: 1, color: Generic.white80 },
});
