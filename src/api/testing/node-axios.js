/** The tests run on a browser page, whose requests may not carry half of the app's headers. */
const axios = require('../../../node_modules/axios/dist/node/axios.cjs');

axios.defaults.adapter = 'http';
module.exports = axios;
