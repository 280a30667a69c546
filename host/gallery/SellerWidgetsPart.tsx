import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { showToastAdvance } from '@tavreno/common/ui/toasts/toastActions';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { OwnerReferralSuccessSheet } from '@tavreno/seller/views/accounts/owner/OwnerReferralSuccessSheet';
import { MenuDivider } from '@tavreno/seller/views/shared/MenuDivider';
import { MenuItem } from '@tavreno/seller/views/shared/MenuItem';
import { OverflowMenu } from '@tavreno/seller/views/shared/OverflowMenu';
import { BottomSheetManager, useBottomSheet } from '@tavreno/seller/views/shared/sheets/BottomSheetManager';
import { DragDownModalWrapper } from '@tavreno/seller/views/shared/sheets/DragDownModalWrapper';
import { StatusBottomSheet } from '@tavreno/seller/views/shared/StatusBottomSheet';
import { CircularProgress } from '@tavreno/seller/views/shared/widgets/CircularProgress';
import { ContinueDialog } from '@tavreno/seller/views/shared/widgets/ContinueDialog';
import { ErrorScreen } from '@tavreno/seller/views/shared/widgets/ErrorScreen';
import { IndicatorViewPager } from '@tavreno/seller/views/shared/widgets/IndicatorViewPager';
import { KeyboardSpacer } from '@tavreno/seller/views/shared/widgets/KeyboardSpacer';
import { PaddedCard } from '@tavreno/seller/views/shared/widgets/PaddedCard';
import { PagerDotIndicator } from '@tavreno/seller/views/shared/widgets/PagerDotIndicator';
import { RadialHeaderBackground } from '@tavreno/seller/views/shared/widgets/RadialHeaderBackground';
import { ScreenWrapper } from '@tavreno/seller/views/shared/widgets/ScreenWrapper';
import { SelectableListingCard } from '@tavreno/seller/views/shared/widgets/SelectableListingCard';
import { renderTitle, rendertMandatoryTitle } from '@tavreno/seller/views/shared/widgets/titles';
import { RatingDialog } from '@tavreno/seller/views/shell/overlays/rating/RatingDialog';
import { ToastAdvance } from '@tavreno/seller/views/shell/overlays/ToastAdvance';
import { UploadTutorialTooltip } from '@tavreno/seller/views/shell/webView/UploadTutorialTooltip';
import { Example, Examples } from './Examples';

const HOMES = [
  { id: 1, title: 'Two rooms in Baner', formatted_size: '850 sq.ft.', city_name: 'Pune', price: 45_000 },
  {
    id: 2,
    apartment_type: '3 BHK',
    locality_name: 'Wakad',
    city_name: 'Pune',
    price: 52_000,
    is_verified: true,
  },
];

const Sheets = () => {
  const { showBottomSheet, hideBottomSheet } = useBottomSheet();
  const ask = (headerText: string): void => {
    showBottomSheet({
      children: (
        <StatusBottomSheet
          headerText={headerText}
          onButtonPress={() => hideBottomSheet()}
          statusIcon={COMMON_ICONS.verifiedGreenTick}
          subHeaderText="The next one waits until this has gone."
        />
      ),
    });
  };
  return (
    <ActionButton
      buttonType="OUTLINE"
      onPress={() => ['The first sheet', 'The second sheet'].forEach(ask)}
      title="Two sheets, one after the other"
    />
  );
};

const Homes = () => {
  const [chosen, setChosen] = useState<readonly (number | string)[]>([1]);
  return HOMES.map((home) => (
    <SelectableListingCard
      key={home.id}
      selectable
      item={home}
      onSelectPress={({ id }) => setChosen([id])}
      selectedProperties={chosen}
      service="rent"
    />
  ));
};

const WINDOWS = [
  'ContinueDialog',
  'DragDownModalWrapper',
  'OwnerReferralSuccessSheet',
  'UploadTutorialTooltip',
] as const;
const REFERRAL = {
  title: 'Thank you for recommending us',
  subTitle: 'Once your friend has posted their home, you both get a free week of the best place in the list.',
  cta: 'Done',
  tncUrl: 'https://www.tavreno.example/terms-of-use',
};
const NOTICE = { heading1: 'Your listing is online', heading2: 'It takes an hour until everybody sees it.' };

/** What the seller app has and nothing of it opens yet. */
export const SellerWidgetsPart = () => {
  const [open, setOpen] = useState<(typeof WINDOWS)[number]>();
  const dispatch = useDispatch();
  const close = (): void => setOpen(undefined);
  return (
    <BottomSheetManager>
      <Examples>
        <Example style={styles.list} title="Windows and sheets">
          <Sheets />
          {WINDOWS.map((name) => (
            <ActionButton key={name} buttonType="OUTLINE" onPress={() => setOpen(name)} title={name} />
          ))}
        </Example>
        <Example style={styles.list} title="ToastAdvance, RatingDialog">
          <ActionButton
            buttonType="OUTLINE"
            onPress={() => dispatch(showToastAdvance(NOTICE))}
            title="ToastAdvance"
          />
          <RatingDialog />
        </Example>
        <Example style={styles.row} title="OverflowMenu">
          <OverflowMenu>
            <MenuItem>Share</MenuItem>
            <MenuDivider />
            <MenuItem disabled>Delete this property for good</MenuItem>
          </OverflowMenu>
        </Example>
        <Example style={styles.row} title="CircularProgress">
          <CircularProgress />
          <CircularProgress percentage={40} />
          <CircularProgress percentage={100} />
        </Example>
        <Example title="SelectableListingCard">
          <Homes />
        </Example>
        <Example title="IndicatorViewPager">
          <IndicatorViewPager height={90} indicator={<PagerDotIndicator pageCount={3} />}>
            {['One', 'Two', 'Three'].map((name) => (
              <View key={name} style={styles.page}>
                <RoleText>{name}</RoleText>
              </View>
            ))}
          </IndicatorViewPager>
        </Example>
        <Example style={styles.list} title="PaddedCard, titles">
          <PaddedCard>
            <RoleText>As wide as this</RoleText>
          </PaddedCard>
          {renderTitle('Your name')}
          {rendertMandatoryTitle('Your phone number', true)}
        </Example>
        <Example title="RadialHeaderBackground">
          <RadialHeaderBackground />
        </Example>
      </Examples>
      <ToastAdvance />
      {open === 'UploadTutorialTooltip' && <UploadTutorialTooltip />}
      <OwnerReferralSuccessSheet
        isModalOpen={open === 'OwnerReferralSuccessSheet'}
        onModalClose={close}
        successScreen={REFERRAL}
      />
      <ContinueDialog
        hideDialog={close}
        icon={COMMON_ICONS.verifiedGreenTick}
        isVisible={open === 'ContinueDialog'}
        subTitle="Your listing is online within the hour."
        title="Well done"
      />
      <DragDownModalWrapper onRequestClose={close} transparent visible={open === 'DragDownModalWrapper'}>
        <ScreenWrapper statusBarColor="#5e23dc" style={styles.window}>
          <KeyboardSpacer>
            <ErrorScreen
              navigation={{ goBack: close }}
              route={{ params: { message: 'Pull this screen down, or close it.' } }}
            />
          </KeyboardSpacer>
        </ScreenWrapper>
      </DragDownModalWrapper>
    </BottomSheetManager>
  );
};

const styles = StyleSheet.create({
  list: { marginHorizontal: 16, rowGap: 12 },
  row: { flexDirection: 'row', marginHorizontal: 16, columnGap: 24 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#c8c8cc' },
  window: { backgroundColor: '#ffffff' },
});
