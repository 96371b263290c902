import axios from 'axios';

/**
 * The client of every back-end call. `setup` gives it its headers, query encoding and cancellation.
 * A header names the user, so no request waits until a browser has looked for a cookie.
 */
export const client = axios.create({ withXSRFToken: false });
