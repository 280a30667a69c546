/*
 * Builds the bodies that the verification requests send, and reads their raw answers into typed
 * values. Forms get their text fields from formOf and their file from contentOf, while plain
 * bodies are returned as objects. The readers put up with missing texts and leave out entries that
 * can't be used. Only a missing place is an error, because a verification can't go on without it.
 */
import { photoContent } from '@tavreno/common/platform/photoContent';
import {
  fieldsOf,
  numberIn,
  numberOf,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import type {
  SVErrorImage,
  SVErrorQuestion,
  SVNearbyListing,
  SVPhoto,
  SVPlace,
  SVSentPhoto,
  verificationStarted,
} from '../selfVerificationActions';
import { getRoomTypeForUpload, MOST_ROOMS } from '../svRoomPlan';

const JPEG = 'image/jpeg';

const fileNameOf = (url: string, type: string): string => {
  const name = url.split('/').at(-1) ?? '';
  return name.includes('.') ? name : `${name || 'photo'}.${type.split('/').at(-1)}`;
};

/**
 * An empty type counts as a missing one, which a default value alone wouldn't catch. Both become
 * JPEG.
 */
const contentOf = (uri: string, type = ''): Promise<Blob> =>
  photoContent({ uri, name: fileNameOf(uri, type || JPEG), type: type || JPEG });

/**
 * Leaves out missing and empty values, which would otherwise arrive as the words "undefined" and
 * "null" or as blanks. 0 and false are kept: the first picture of a report has index 0.
 */
const formOf = (fields: Readonly<Record<string, unknown>>): FormData => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields))
    if (value !== undefined && value !== null && value !== '') form.append(name, String(value));
  return form;
};

/** The photo goes with all that shows where and when it was taken. */
export const getSVPhotoFormData = async (
  photo: SVPhoto,
  { id, service, token }: { id: number | string; service: string; token: string | null },
): Promise<FormData> => {
  const { path, type, roomType, metadata, takenAt, takenIn } = photo;
  // Without takenIn both coordinates are undefined and so left out. The metadata goes as JSON,
  // since String would make "[object Object]" of it.
  const form = formOf({
    listing_id: id,
    service,
    token,
    room_type: getRoomTypeForUpload(roomType),
    latitude: takenIn?.latitude,
    longitude: takenIn?.longitude,
    taken_at: takenAt,
    metadata: JSON.stringify(metadata),
  });
  // Rejects if the file can't be read, and then the caller gets no form at all.
  form.append('photo', await contentOf(path, type));
  return form;
};

/** A picture of a problem. */
export const getErorImageFormData = async ({
  md5,
  imageURL,
  id,
  token,
  type,
  index,
}: SVErrorImage): Promise<FormData> => {
  const form = formOf({ md5, listing_id: id, token, type, index });
  // The service for problems expects the file as image, the one for verifications as photo.
  form.append('image', await contentOf(imageURL, type));
  return form;
};

/** The photos are up already: the support finds them by their numbers. */
export const getSVErrorSelfUploadData = (
  data: readonly SVSentPhoto[],
  id: string,
  uuid: string,
  token: string | null,
) => ({
  listing_id: id,
  seller_id: uuid,
  token,
  images: data.map(({ imageId, roomType }) => ({
    image_id: imageId,
    room_type: getRoomTypeForUpload(roomType),
  })),
});

/** Throws without a point: then nobody can tell whether the seller is there. */
export const readPlace = (value: unknown): Required<SVPlace> => {
  const { latitude, longitude } = fieldsOf(value);
  const [north, east] = [numberIn(latitude), numberIn(longitude)];
  // Compares with undefined instead of testing for truth, so that a place on the equator or the
  // prime meridian, with a 0, is accepted.
  if (north === undefined || east === undefined) throw new Error('The listing has no place');
  return { latitude: north, longitude: east };
};

/**
 * Taken from the action itself, so that a change of its payload shows up here as a type error.
 */
type Started = Parameters<typeof verificationStarted>[0];

export const readStart = (
  answer: unknown,
  { id, service }: { id: number | string; service: string },
): Started => {
  const {
    listing,
    start_coordinates: place,
    token,
    credit_count: credits,
    share_link: link,
  } = fieldsOf(answer);
  const {
    bedrooms,
    bathrooms,
    apartment_type_id: type,
    title,
    locality,
    city_uuid: city,
  } = fieldsOf(listing);
  // The id and the service are those of the request, not of the answer. The rooms are capped, so
  // 1e21 bedrooms become MOST_ROOMS. An empty token becomes null, and a place that can't be read
  // makes the whole reading throw.
  return {
    currentListing: {
      id: String(id),
      service,
      // A wrong number must not fill the phone with rooms.
      bedrooms: Math.min(numberOf(bedrooms), MOST_ROOMS),
      bathrooms: Math.min(numberOf(bathrooms), MOST_ROOMS),
      apartmentTypeId: numberIn(type),
      title: textOf(title),
      locality: textOf(locality),
      cityUuid: textOf(city),
    },
    startCoordinates: readPlace(place),
    token: textOf(token) || null,
    creditCount: fieldsOf(credits),
    svShareLink: textOf(link),
  };
};

/**
 * Questions and their options share this shape. A numeric id becomes text, 12 turning into '12',
 * because the form compares and stores ids as strings.
 */
const readChoice = ({ id, title }: AnswerFields) => ({ id: String(id ?? ''), title: textOf(title) });

/** One that can't be answered is left out. */
export const readQuestions = (message: unknown): SVErrorQuestion[] =>
  recordsOf(message).flatMap((question) => {
    // Options that aren't a list count as none, and a question without options is dropped below.
    const options = Array.isArray(question.options) ? recordsOf(question.options).map(readChoice) : [];
    return options.length ? [{ ...readChoice(question), options }] : [];
  });

/**
 * Drops a listing without an id, also one with 0 or an empty text. Other missing fields only
 * become empty texts.
 */
export const parseNearbyPropertiesData = (listings: unknown): SVNearbyListing[] =>
  recordsOf(listings).flatMap(({ id, service, title, address, formatted_price: price, image_url: url }) =>
    id
      ? [
          {
            id: String(id),
            service: textOf(service),
            title: textOf(title),
            address: textOf(address),
            price: textOf(price),
            imageUrl: textOf(url),
          },
        ]
      : [],
  );
