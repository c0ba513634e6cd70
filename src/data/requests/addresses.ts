import { config } from '@/core/config';

const { dataHost, identityHost, searchHost, imageHost, hubHost, realtimeHost } = config;

/** The main data API: the base of every request that names no other. */
export const newBaseURL = `${dataHost}/app/api/v1`;
/** Takes the pictures of hub topics, nothing else. */
export const newBaseURLV2 = `${dataHost}/app/api/v2`;
export const chatBaseUrl = `${dataHost}/chat/api/v1`;
/** Sign-in, tokens and account. */
export const accountBaseURL = `${identityHost}/account/v1`;
/** The signed-in user's profile and avatar. */
export const idpBaseURL = identityHost;
export const searchURL = searchHost;
/** Asset pictures: append "/<id>/64x64.png". */
export const newImageURL = `${imageHost}/cr-yrne/img/id/assets`;
/** Asset pictures: append "/<slug>/64x64.png". */
export const imageURL = `${imageHost}/cr-yrne/img/assets`;
/** The hub's web site; relative addresses in its posts begin there. */
export const hubSiteUrl = hubHost;
/** Web pages of hub topics: append "/<id>". */
export const topicDetailUrl = `${hubHost}/t/topic`;
/** The web page on which a topic about anything is written. */
export const newTopicUrl = `${hubHost}/new-topic`;
export const webSocketURL = `${realtimeHost}/connection/websocket`;

export const GOOGLE_CLIENTS = { web: config.googleWebClientId, ios: config.googleIosClientId };
