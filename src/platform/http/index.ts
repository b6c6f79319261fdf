import axios, { type AxiosInstance, type CreateAxiosDefaults } from 'axios';

export const createHttpClient = (defaults: CreateAxiosDefaults): AxiosInstance => axios.create(defaults);
