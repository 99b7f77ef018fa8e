// One script: what the list and the page of a request share is nothing for an app that starts.
export { MyRequestDetail } from './detail/MyRequestDetail';
export { MyRequest } from './history/MyRequest';
