/*
 * Collects a role and a city and sends both to the account in one request. Until a city is picked
 * the card shows the picker; afterwards it shows the chosen city with a button to continue. The
 * role is asked in both views if the account has none that is known here. The login object guards
 * the request: start opens it and the function it returns has to close it, on success as well as
 * on failure.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initAddProfile } from '@tavreno/common/domain/accounts/accountActions';
import type { FlipLogin } from '@tavreno/common/domain/accounts/gateway/useFlipLogin';
import { CardLink, VerifyCard } from '@tavreno/common/domain/accounts/gateway/VerifyCard';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { CitySelection } from '@tavreno/common/domain/cities/picker/CitySelection';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { CityAroundButton } from '../../shared/places/CityAroundButton';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { PreLoginSelectors } from '../ownerPreLogin';

const { OWNER, SERVICE_BUY, TYPE_BROKER, TYPE_BUILDER } = SELLER_CONSTANTS;
/**
 * The tuple supplies the choices on screen, the type below and the check in roleIn, so a new role
 * is added here once.
 */
const ROLES = [OWNER, TYPE_BROKER, TYPE_BUILDER] as const;
type Role = (typeof ROLES)[number];

const SERVICE = { name: SERVICE_BUY };

/**
 * Narrows free text to a role. Text that isn't in the list gives undefined, so such an account is
 * asked like one without a role.
 */
const roleIn = (text: string | undefined): Role | undefined => ROLES.find((role) => role === text);

interface CitySelectCardProps {
  login: Pick<FlipLogin, 'start' | 'isBusy'>;
  /** Their role and city are stored. */
  onDone: () => void;
}

/** Asks what somebody is, unless their account says so, and where they sell. */
export const CitySelectCard = ({ login, onDone }: CitySelectCardProps) => {
  const dispatch = useSellerDispatch();
  const known = roleIn(useSellerSelector(UserSelectors.getUserType));
  // What was said before the login. It only preselects a choice and doesn't spare the question.
  const told = roleIn(useSellerSelector(PreLoginSelectors.getPreLoginData).profile_type);
  const loginAuthToken = useSellerSelector(UserSelectors.getLoginAuthToken);
  // The account learns it with the city, before this card goes.
  const [isAsked] = useState(!known);
  // The account comes first, then the earlier answer, then owner. With no role in the account and
  // broker told before, the question appears with broker selected. Later changes in the store
  // don't move it.
  const [role, setRole] = useState<Role>(known ?? told ?? OWNER);
  // Undefined means that the picker is showing.
  const [city, setCity] = useState<CityRecord>();

  const submit = (): void => {
    // The city is tested first, so start isn't called without one. If start returns nothing, no
    // request is sent.
    const end = city && login.start();
    if (!end) return;
    dispatch(
      initAddProfile({
        apiBody: {
          profile_type: role,
          city_bounding_box_uuids: [city.uuid],
          login_auth_token: loginAuthToken,
        },
        // The card's onDone is handed to end rather than called here, so the login closes its step
        // with it.
        onSuccess: () => end(onDone),
        // A failure closes the step too, with nothing to follow; role and city stay for another
        // try.
        onFailed: () => end(() => {}),
      }),
    );
  };

  // Shared by both views. The role lives in this component's state, so it survives picking a city
  // and changing it.
  const renderRole = () =>
    isAsked && (
      <View style={styles.role}>
        <RoleText kind="note" tone="quiet">
          I am
        </RoleText>
        <Choice label="I am" onChange={setRole} options={ROLES} testID="role" value={role} />
      </View>
    );

  // Change sets the city back to undefined, which brings the picker back. It is disabled while
  // busy, so the city on screen stays the one being sent.
  if (city)
    return (
      <VerifyCard
        buttonTitle="Continue"
        isBusy={login.isBusy}
        onSubmit={submit}
        testID="cityChosen"
        text="Buyers and tenants find you there."
        title="Where you sell"
      >
        {renderRole()}
        <View style={styles.city}>
          <RoleText kind="heading" style={styles.name}>
            {city.name}
          </RoleText>
          <CardLink
            disabled={login.isBusy}
            onPress={() => setCity(undefined)}
            testID="changeCity"
            title="Change"
          />
        </View>
      </VerifyCard>
    );
  return (
    <View style={styles.card} testID="citySelect">
      <View style={styles.inset}>
        <RoleText kind="heading">Where do you sell or let?</RoleText>
        {renderRole()}
        <CityAroundButton onFound={setCity} service={SERVICE} source="onboarding" />
      </View>
      <CitySelection onPick={setCity} service={SERVICE} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { width: '100%', paddingVertical: 25 },
  inset: { paddingHorizontal: 16 },
  role: { marginVertical: 12, rowGap: 6 },
  city: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginBottom: 12 },
  name: { flexShrink: 1 },
});
