import axios from 'axios';

/** The client of every back-end call. `setup` gives it its headers, query encoding and cancellation. */
export const client = axios.create();
