/*
 * Holds the state behind the request sheet: the chosen kind and language, the added photos, and
 * the outcome of sending. Choices live in the component, while photos, languages and package
 * counts come from the store. `send` runs `requestShorts` and sorts the result into `answer`,
 * `problem` or `refusal`. Only the first means that the request went through or was already there;
 * after the other two the choices are still in place for another try.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { BrokerPackagesSelectors } from '../../packages/broker/brokerPackages';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchLanguages } from '../listingActions';
import { updateListingImageData } from '../photos/listingPhotoActions';
import { ListingPhotoSelectors } from '../photos/listingPhotos';
import { ReferenceSelectors } from '../reference/listingReference';
import { requestShorts, ShortsRefusal, type ShortsAnswer } from './requestShorts';
import type { ShortsLanguage } from './ShortsLanguagePicker';
import type { ShortsRoutes } from './shortsRoutes';
import { countApprovedPhotos, getBtnConfig } from './shortsVideo';

const { RAISE_REQUEST_KEYS, ERROR_MESSAGE } = SELLER_CONSTANTS;
const { DC_VIDEO, IMAGE_VIDEO } = RAISE_REQUEST_KEYS;

/** How many videos of each kind can still be asked for. An owner’s come with the package of the listing. */
const useVideosLeft = () => {
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const visits = useSellerSelector(BrokerPackagesSelectors.getDCVideoCapCount);
  const photos = useSellerSelector(BrokerPackagesSelectors.getImageVideoCapCount);
  // An owner's numbers are fixed, whatever the broker counts say: no visits and one photo video.
  return isOwner ? { [DC_VIDEO]: 0, [IMAGE_VIDEO]: 1 } : { [DC_VIDEO]: visits, [IMAGE_VIDEO]: photos };
};

/** What a seller has chosen for a short video, and what came of it. */
export const useShortsRequest = (params: ShortsRoutes['LISTING_SHORTS_SHEET']) => {
  const { listing } = params;
  const dispatch = useSellerDispatch();
  const { getState } = useStore<SellerState>();
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const left = useVideosLeft();
  const photos = useSellerSelector(ListingPhotoSelectors.getListingImgData);
  const arePhotosArriving = useSellerSelector(ListingPhotoSelectors.getArrivingPhotos).length > 0;
  const known = useSellerSelector(ReferenceSelectors.getLanguages);
  const haveLanguagesFailed = useSellerSelector(ReferenceSelectors.haveLanguagesFailed);
  // An entry without a usable name is dropped, so `language.name` is never empty when it is sent.
  const languages = recordsOf(known).flatMap(({ name }) => (textOf(name) ? [{ name: textOf(name) }] : []));
  const [chosenLanguage, setLanguage] = useState<ShortsLanguage>();
  const [chosenAction, setRequestAction] = useState<string>();
  const [isBusy, setBusy] = useState(false);
  const [havePhotosGone, setPhotosGone] = useState(false);
  const [answer, setAnswer] = useState<ShortsAnswer>();
  const [problem, setProblem] = useState('');
  const [refusal, setRefusal] = useState<string>();

  const loadLanguages = (): void => void dispatch(fetchLanguages());
  // As an effect event it reads the current `languages` without making the effect run again when
  // they arrive. The added photos sit in the shared store, so they are emptied on opening and
  // again on closing; otherwise those picked for one listing would turn up at the next.
  const load = useEffectEvent(() => {
    if (!languages.length) loadLanguages();
    dispatch(updateListingImageData({}));
    return () => void dispatch(updateListingImageData({}));
  });
  useEffect(() => load(), []);

  // Worked out on each render, not stored, so the first language becomes the choice as soon as the
  // list loads, unless the seller has picked one.
  const language = chosenLanguage ?? languages[0];
  // With two visits left the default is a visit; with none it is a photo video, as it is for every
  // owner.
  const requestAction = chosenAction ?? (left[DC_VIDEO] > 0 ? DC_VIDEO : IMAGE_VIDEO);
  const approved = countApprovedPhotos(listing);
  const { isDisabled, btnDisabled } = getBtnConfig({
    selectedImgList: photos,
    approvedImageTagCount: approved,
  });
  // `listing` comes from the route and keeps its old photo count after an upload. `havePhotosGone`
  // is what ends the need for photos, and so a second upload.
  const needsPhotos = isOwner && isDisabled && !havePhotosGone;

  const send = async (): Promise<void> => {
    // Stops a second press while the first is under way, and any press before a language is known.
    if (isBusy || !language) return;
    setBusy(true);
    setProblem('');
    try {
      // Photos are passed along only when the video needs them; for a broker the list is empty and
      // the upload is skipped.
      const asked = { ...params, requestAction, language: language.name, photos: needsPhotos ? photos : [] };
      const onPhotosGiven = (): void => setPhotosGone(true);
      setAnswer(await requestShorts({ ...asked, onPhotosGiven }, { dispatch, getState }));
    } catch (error) {
      const { message } = error as Error;
      // A refusal replaces the form with its reason, while any other error is shown as a problem
      // that can be tried again.
      if (error instanceof ShortsRefusal) setRefusal(message);
      else setProblem(message || ERROR_MESSAGE);
    }
    // Reached after success and failure alike, since the errors are caught above.
    setBusy(false);
  };

  return {
    isOwner,
    left,
    languages,
    areLanguagesMissing: haveLanguagesFailed && !languages.length,
    loadLanguages,
    language,
    setLanguage,
    requestAction,
    setRequestAction,
    photos,
    needsPhotos,
    isComplete:
      language !== undefined && left[requestAction as typeof DC_VIDEO] > 0 && !(needsPhotos && btnDisabled),
    isBusy: isBusy || (needsPhotos && arePhotosArriving),
    send: () => void send(),
    answer,
    /** Why it wasn't sent. All that was chosen stays. */
    problem,
    /** Why this kind of video can't be had. */
    refusal,
    // Clears the refusal alone; kind, language and photos stay as they were.
    goBack: () => setRefusal(undefined),
  };
};

export type ShortsRequest = ReturnType<typeof useShortsRequest>;
