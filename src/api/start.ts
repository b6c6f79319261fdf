/*
 * Connects the request caches of the core to the code that sends their calls. Each cache gets its
 * own base query, two core endpoints are then extended so that their answers are checked or
 * opened, and two services are handed to the registry. The watch on the player starts last, when
 * caches and services are in place.
 */
import {
  bindBaseQuery,
  clientApi,
  ostrixlayerApi,
  s3Api,
  vedidavurEvorurodiBoApi,
} from '#/core/requests/caches';
import { coreBackOfficeApi, coreClientApi } from '#/core/requests/core-endpoints';
import { provideService } from '#/core/services';
import { backOfficeBaseQuery } from './back-office/base-query';
import { acceptProfile } from './back-office/profile';
import { openUserLocalisation } from './client/endpoints';
import { httpConfigService } from './config/http-config-service';
import { httpBaseQuery } from './pipeline/base-query';
import { platformLayerBaseQuery } from './platform-layer/base-query';
import { watchPlayerChange } from './platform-layer/player-change';
import { playerTags } from './player/add-user-tags';
import { fieldChecks } from './player/field-checks';
import { dynamicBaseQuery } from './static-files/base-query';

/** Puts the request pipelines behind the request caches; runs once, before the first screen. */
export function startApi(): void {
  bindBaseQuery(s3Api, dynamicBaseQuery);
  bindBaseQuery(vedidavurEvorurodiBoApi, backOfficeBaseQuery);
  bindBaseQuery(ostrixlayerApi, platformLayerBaseQuery);
  bindBaseQuery(
    clientApi,
    httpBaseQuery({
      // A function, so that the address is read from the configuration service when it is needed
      // and not fixed while this start runs.
      baseUrl: () => httpConfigService.getBaseApiUrl(),
      prepareHeaders: (headers) => headers.set('Accept', 'application/json'),
    }),
  );
  checkCoreAnswers();
  provideService('fieldChecks', fieldChecks);
  provideService('playerTags', playerTags);
  watchPlayerChange();
}

/** The core services' own endpoints know how to ask; what an answer has to be like is known here. */
function checkCoreAnswers(): void {
  coreBackOfficeApi.enhanceEndpoints({
    endpoints: {
      userProfile(definition) {
        // Taken out before it is replaced: the new query calls this one, and reading
        // `definition.query` inside it would make it call itself without end.
        const { query } = definition;
        if (query) definition.query = () => ({ ...query(), responseInterceptor: acceptProfile });
      },
    },
  });
  coreClientApi.enhanceEndpoints({
    endpoints: { getUserLocalisation: { transformResponse: openUserLocalisation } },
  });
}
