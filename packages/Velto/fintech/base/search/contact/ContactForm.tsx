/*
 * Asks for the contact details that the account lacks, sends them as a lead and then shows the
 * sellers' numbers. A home contacted before skips the form, since its sellers are read from
 * `flatState`. Otherwise `send` checks the visible fields, waits for `submitLead` and puts the
 * sellers into `answer`, which swaps the form for `ContactDone`. The typed text belongs to the
 * caller, while the busy, failure and configuration states live here.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getIsLoggedIn, getUserName, getUserPhoneNos } from '@tavreno/common/domain/accounts/UserSelectors';
import { getContactButtonTitle } from '@tavreno/common/domain/listings/card/sellerLabels';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { HttpError } from '@tavreno/common/platform/httpRequest';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { INDIA } from '@tavreno/common/ui/fields/core/shapeText';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getPropertyData } from '../property/propertyReaders';
import { trackCrfFilledEvent } from '../results/searchEvents';
import { getCrfAnalyticsLabel } from '../results/searchLabels';
import { homeKeyOf } from '../saved/savedHomeOf';
import { submitLead, type ContactedSeller } from './contactActions';
import { ContactDone } from './ContactDone';
import type { ContactQuestion } from './contactSeller';
import { ContactSummary } from './ContactSummary';
import { parseCrfData } from './crfRecord';
import { getSavedSellers, isPropertyStateContacted } from './flatState';
import { SettledContent } from './SettledContent';

/**
 * Held by the caller, so the text outlives this component when it unmounts.
 */
export interface Typed {
  name: string;
  phone: string;
  /** Of the number. */
  dialCode: string;
}

export const NOTHING_TYPED: Typed = { name: '', phone: '', dialCode: INDIA };

interface ContactFormProps {
  question: ContactQuestion;
  typed: Typed;
  /**
   * Takes a function of the last value, so a change of the number and one of the dial code in
   * quick succession don't undo each other.
   */
  setTyped: (change: (last: Typed) => Typed) => void;
  close: (whenGone?: () => void) => void;
}

const GONE = 404;

/**
 * Gives the text to show under the form, or `undefined` when there is nothing to tell.
 */
const failureText = (error: unknown): string | undefined => {
  // Another request for the same home has the answer.
  if (!(error instanceof HttpError)) return undefined;
  // Has to come before the general case, which would ask the reader to try again for a home that
  // can't be found.
  if (error.status === GONE) return 'This home is no longer available.';
  // A status of 0 means that no answer came at all, hence the offline text; a 500 asks for another
  // try.
  return error.status
    ? 'Your request didn’t go through. Please try again.'
    : 'You seem to be offline. Check your connection and try again.';
};

/** Asks who wants to know, tells the seller, and shows their number. */
export const ContactForm = ({ question, typed, setTyped, close }: ContactFormProps) => {
  const { home, source } = question;
  const dispatch = useSuiteDispatch();
  // Names the home both in the saved contacts and in the lead, so the two stay in step.
  const key = homeKeyOf(home);
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  const userName = useSuiteSelector(getUserName) ?? '';
  const userPhone = useSuiteSelector(getUserPhoneNos);
  const nameField = useRef<FieldControl>(null);
  const phoneField = useRef<FieldControl>(null);
  // A ref, because a new `isBusy` is only seen after the next render, and a second press could
  // come before that.
  const isSending = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const [failure, setFailure] = useState<string>();
  const [configIds, setConfigIds] = useState<readonly (string | number)[]>([]);
  // While a request runs, `earlier` stays `undefined`. A contact that turns up in the store
  // meanwhile thus can't replace the form with the "You have contacted" view before `send` has its
  // answer.
  const flatState = useSuiteSelector((state) => state.flatState);
  /** Whoever did so before isn't asked again. */
  const earlier =
    !isBusy && isPropertyStateContacted(flatState, key.id, key.projectListingId)
      ? getSavedSellers(flatState, key.id, key.projectListingId)
      : undefined;
  // Set only by a request from this form, which is also how `ContactDone` learns that the contact
  // is new.
  const [answer, setAnswer] = useState<readonly ContactedSeller[]>();

  const record = parseCrfData(home);
  // The fresh answer wins over the saved one. An empty list still counts as contacted, since an
  // empty array is truthy.
  const sellers = answer ?? earlier;
  // This return has to stay below the last hook, or the number of hooks would change once the
  // sellers arrive.
  if (sellers)
    return (
      <ContactDone close={close} home={home} isNew={answer !== undefined} sellers={sellers}>
        <ContactSummary home={home} record={record} />
      </ContactDone>
    );

  // Someone signed in with a name but no number sees only the phone field; someone signed out sees
  // both.
  const asksName = !isLoggedIn || !userName;
  const asksPhone = !isLoggedIn || !userPhone;

  const send = async (): Promise<void> => {
    // A field that isn't drawn has a null ref and is left out. With neither drawn the list is
    // empty, `every` gives true, and the request goes ahead.
    const fields = [nameField.current, phoneField.current].filter((field) => field !== null);
    // `map` runs first so that each field is checked and can show its error; `every` alone would
    // stop at the first wrong one.
    const areRight = fields.map((field) => field.checkValidation()).every(Boolean);
    // A second press may come before the button turns.
    if (!areRight || isSending.current) return;
    // Has to be set before the `await`, as nothing else stops a second press in the same render.
    isSending.current = true;
    setBusy(true);
    setFailure(undefined);
    try {
      // Typed values are used only for the fields that were asked; the rest comes from the
      // account. The country falls back to 'in' when the phone field is absent or has no code, and
      // sellers without an id are dropped.
      const told = await createPromiseDispatch(submitLead, dispatch, {
        home: key,
        name: asksName ? typed.name.trim() : userName,
        phone: asksPhone ? typed.phone : userPhone,
        country_url_name: (asksPhone && phoneField.current?.countryCode) || 'in',
        sellerIds: record.sellerData.map((seller) => wordOf(seller.profile_uuid)).filter(Boolean),
        configIds,
        source,
      });
      // Comes after the `await`, so a request that failed isn't counted as a filled form.
      dispatch(trackCrfFilledEvent(getCrfAnalyticsLabel(home, { source }), getPropertyData(home)));
      setAnswer(told);
    } catch (error) {
      // The fields keep their text, so the next try needs no retyping.
      setFailure(failureText(error));
    }
    // Reached after success and failure alike, because the catch doesn't throw again; otherwise
    // the button would stay blocked after an error.
    isSending.current = false;
    setBusy(false);
  };

  // With 1 and 2 chosen, pressing 2 leaves 1, and pressing 3 gives 1, 2, 3. Choosing none is
  // allowed, and the lead then carries an empty list.
  const toggleConfig = (id: string | number): void =>
    setConfigIds((last) => (last.includes(id) ? last.filter((one) => one !== id) : [...last, id]));

  // The chips need at least two configurations, as one alone leaves nothing to choose. The text
  // fields are locked while sending, so what is shown stays what was sent.
  return (
    <SettledContent style={styles.form} testID="contactForm">
      <ContactSummary home={home} record={record} showsSellers />
      {record.configs.length > 1 && (
        <View style={styles.group}>
          <RoleText kind="heading">What are you looking for?</RoleText>
          <View style={styles.chips}>
            {record.configs.map(({ key: id, label }) => (
              <Chip
                key={id}
                isOneOfMany
                isSelected={configIds.includes(id)}
                label={label}
                onPress={() => toggleConfig(id)}
              />
            ))}
          </View>
        </View>
      )}
      {asksName && (
        <FormInput
          ref={nameField}
          autoCapitalize="words"
          editable={!isBusy}
          errorText="Enter your name"
          onChangeText={(name) => setTyped((last) => ({ ...last, name }))}
          placeholder="Name"
          resourceId="contactName"
          returnKeyType="next"
          // Spaces alone, or what is left of another script, are no name.
          trimInitialWhiteSpace
          type="name"
          value={typed.name}
        />
      )}
      {asksPhone && (
        <FormInput
          ref={phoneField}
          countryCode={typed.dialCode}
          editable={!isBusy}
          errorText="Enter a valid phone number"
          onChangeText={(phone) => setTyped((last) => ({ ...last, phone }))}
          onCountryCodeChange={(_country, dialCode = INDIA) => setTyped((last) => ({ ...last, dialCode }))}
          placeholder="Phone number"
          resourceId="contactPhone"
          restrictInfiniteNumber
          type="tel"
          value={typed.phone}
        />
      )}
      <RoleText kind="note" tone="quiet">
        {asksName || asksPhone
          ? 'The seller gets your name and number, and you get theirs.'
          : `The seller gets your name and number: ${userName}, ${userPhone}.`}
      </RoleText>
      {failure !== undefined && (
        <RoleText
          accessibilityLiveRegion="polite"
          accessibilityRole="alert"
          testID="contactFailure"
          tone="danger"
        >
          {failure}
        </RoleText>
      )}
      <PrimaryButton
        isBusy={isBusy}
        onPress={() => void send()}
        testID="sendContact"
        title={getContactButtonTitle(home)}
      />
    </SettledContent>
  );
};

const styles = StyleSheet.create({
  form: { gap: 20 },
  group: { gap: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
