import axios, { type AxiosInstance, type CreateAxiosDefaults } from 'axios';

export const createHttpClient = (defaults: CreateAxiosDefaults): AxiosInstance => axios.create(defaults);

/** What this platform lets the app send of the headers. */
export const sendableHeaders = (headers: Record<string, string>): Record<string, string> => headers;
