import axios from 'axios';

/** The client of every back-end call. `setup` gives it its headers, query encoding and cancellation. */
// Every request names its user by a token. It need not wait until a browser has looked for a cookie with one.
export const client = axios.create({ withXSRFToken: false });
