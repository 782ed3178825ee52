import type { AxiosResponse } from 'axios';
import { type Fields, flag, record, type Schema, text, textOrNumber } from '@/utils/schema';
import type { ApiResponse } from './apiClient';
import { HttpError } from './HttpError';

/** `request.then(parseBody(schema))` validates the whole body and gives it the schema's type. */
export const parseBody =
  <Body>(schema: Schema<Body>) =>
  (response: AxiosResponse<unknown>): AxiosResponse<Body> => {
    const data = schema(response.data);
    if (data === undefined) throw new HttpError('badResponse');
    return { ...response, data };
  };

const ENVELOPE = { success: flag, message: textOrNumber, msg: text };

/** For an `ApiResponse` whose payload is in fields next to `success`. */
export const parseFields = <F extends Fields>(fields: F) =>
  parseBody(record({ ...ENVELOPE, ...fields }));

/** For an `ApiResponse` whose payload is in `data`. */
export const parseData = <Data>(data: Schema<Data>) =>
  parseBody<ApiResponse<Data>>(record({ ...ENVELOPE, data }));

/** Validates `success` and the messages, and leaves `data` unchanged, even null: see `strict`. */
export const parseEnvelope = parseData<unknown>((value) => value);

/** Fails the request when the value is present but invalid, instead of treating it as absent. */
export const strict =
  <T>(schema: Schema<T>): Schema<T> =>
  (value) => {
    const parsed = schema(value);
    if (parsed === undefined && value !== undefined) throw new HttpError('badResponse');
    return parsed;
  };
